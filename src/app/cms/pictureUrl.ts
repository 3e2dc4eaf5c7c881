import { configuration } from '@/app/configuration/configuration';

/** Completes the address of a CMS picture, which comes without a scheme: "//host/picture.png". */
export function pictureUrl(address: string): string {
  const [, gatewayScheme, gatewayHost] = /^(https?:)(\/\/[^/]+)/.exec(configuration.API_BASE_URL) ?? [];
  return address.startsWith(`${gatewayHost}/`) ? `${gatewayScheme}${address}` : `https:${address}`;
}
