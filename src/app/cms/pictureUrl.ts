import { configuration } from '@/app/configuration/configuration';

/** Completes the address of a CMS picture, which comes without a scheme: "//host/picture.png". */
export function pictureUrl(address: string): string {
  const gateway = new URL(configuration.API_BASE_URL);
  const scheme = address.startsWith(`//${gateway.host}/`) ? gateway.protocol : 'https:';
  return `${scheme}${address}`;
}
