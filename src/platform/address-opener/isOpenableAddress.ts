/** Whether an address is of a kind that leaves the app and runs nothing in it: web, mail, telephone, chat or store. */
export function isOpenableAddress(address: string): boolean {
  return /^(https?:\/\/|mailto:|tel:|whatsapp:|market:|itms-apps:)/i.test(address);
}
