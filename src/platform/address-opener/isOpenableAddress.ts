/** Whether an address is of a kind that leaves the app and runs nothing in it: http, https, mailto or tel. */
export function isOpenableAddress(address: string): boolean {
  return /^(https?:\/\/|mailto:|tel:)/i.test(address);
}
