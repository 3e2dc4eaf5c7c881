/** Whether the address is one of the site, also after what a browser makes of "@" and "../" in it. */
export function liesWithin(address: string, site: string): boolean {
  try {
    return new URL(address).href.startsWith(new URL(site).href);
  } catch {
    return false;
  }
}
