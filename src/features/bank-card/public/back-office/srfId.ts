// The reference code that a bank statement shows with the payment of a day's trips.

export function isValidSrfId(text: string | undefined): boolean {
  return /^nlov[a-z\d]{14}$/i.test(text ?? '');
}

/** The first code that stands in the text as a whole word, in capitals. */
export function getSrfIdFromString(text: string | undefined): string | undefined {
  return text?.match(/\bnlov[a-z\d]{14}\b/i)?.[0].toUpperCase();
}
