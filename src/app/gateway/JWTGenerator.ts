import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { configuration } from '@/app/configuration/configuration';
import { appVersion, deviceId } from '@/platform/device/device';
import { uuidV4 } from '@/platform/random/uuidV4';
import { base64Url } from './base64Url';

export interface TokenGenerator {
  generate(): string;
}

export class JWTGenerator implements TokenGenerator {
  generate(): string {
    const header = { alg: 'HS256', typ: 'JWT' };
    const payload = {
      'velunoapp://deviceId': deviceId(),
      'velunoapp://sessionId': uuidV4(),
      'velunoapp://appVersion': appVersion(),
    };
    const signed = [header, payload].map((part) => base64Url(utf8ToBytes(JSON.stringify(part)))).join('.');
    const signature = hmac(sha256, utf8ToBytes(configuration.JWT_SIGNING_KEY), utf8ToBytes(signed));
    return `${signed}.${base64Url(signature)}`;
  }
}
