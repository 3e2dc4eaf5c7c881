import { createHmac, timingSafeEqual } from 'node:crypto';

const claims = ['velunoapp://deviceId', 'velunoapp://sessionId', 'velunoapp://appVersion'];

/** Whether an "Authorization" header carries a token that the app has signed with this key. */
export function isValidAuthorization(authorization: string | undefined, signingKey: string): boolean {
  const [header, payload, signature, ...rest] = authorization?.match(/^Bearer (.+)$/)?.[1]?.split('.') ?? [];
  if (!header || !payload || !signature || rest.length > 0) return false;

  const expected = createHmac('sha256', signingKey).update(`${header}.${payload}`).digest();
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return false;

  const named = parse(payload);
  return parse(header).alg === 'HS256' && claims.every((claim) => typeof named[claim] === 'string' && named[claim]);
}

function parse(part: string): Record<string, unknown> {
  try {
    const value = JSON.parse(Buffer.from(part, 'base64url').toString());
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}
