/** Whether an address is of a kind that runs nothing in the app: web, mail, telephone, chat, store or a screen's link. */
export function isOpenableAddress(address: string): boolean {
  return /^(https?:\/\/|mailto:|tel:|whatsapp:|market:|itms-apps:|velunoapp:\/\/)/i.test(address);
}
