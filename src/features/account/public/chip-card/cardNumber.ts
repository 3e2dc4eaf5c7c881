/** The digits of what was typed or pasted, sixteen at most. */
export function cleanCardNumber(text: string): string {
  return text.replace(/\D/g, '').slice(0, 16);
}

export function formatCardNumberForDisplay(text: string | undefined): string {
  return formatCardNumber(cleanCardNumber(text ?? ''));
}

export function isCardValid(text: string | undefined): text is string {
  return /^3528\d{12}$/.test(text ?? '');
}

/** In groups of four: for card numbers and IBANs. */
export function formatCardNumber(text = ''): string {
  return text.replace(/.{1,4}/g, ' $&').trim();
}
