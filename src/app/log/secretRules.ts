export const mask = '***';

const secretWords = 'token|authorization|password|secret|signing.?key|barcode|e-?mail|iban|x_?bot|card_?(?:number|id)';

/** Values under these names identify a traveller, a card or a ticket, whatever they look like. */
export const secretName = new RegExp(`${secretWords}|^pin$`, 'i');

/** A ticket's id is all that is needed to fetch its barcode. A purchase has the id of its ticket. */
export const ticketIdName = /(ticket|purchase)[._]?ids?(\.id)?$/i;

/** By these members a record is known as a ticket or a purchase. */
export const ticketMembers = ['paymentStatus', 'activationStatus', 'serviceId', 'barcode'];

/** The end stays, so that one ticket can be followed through the log. */
export function maskTicketId(id: string): string {
  return id.length > 4 ? mask + id.slice(-4) : id;
}

type Rule = [pattern: RegExp, replace: (match: string, kept: string) => string];

const all = () => mask;
const theRest = (_: string, kept: string) => kept + mask;

/** For secrets in running text, in the order in which they apply. */
export const textRules: Rule[] = [
  [/(data:[\w/+-]+;base64,)[\w+/=]+/g, theRest],
  // Push tokens and barcode contents: long runs without a blank or a path separator.
  [/[\w+=:-]{64,}/g, all],
  [/\b(Bearer )[\w.~+/=-]+/gi, theRest],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, all],
  // The query of an address holds card ids, card numbers and push tokens. A bracket or quote at its end is the text's.
  [/(\/[^\s/?"]*\?)[^\s"<>]*[^\s"<>\])'\\]/g, theRest],
  [/(\/emv\/(?:debt|travelHistory\/missedCheckInOut)\/)[^\s/?#"'<>()[\]]+/gi, theRest],
  // Members of JSON text that is cut off: a text, a text within quoted JSON, a list. Then a field of a form.
  [new RegExp(`((?:${secretWords})\\w*": ?")(?:\\\\.|[^"])*`, 'gi'), theRest],
  [new RegExp(`((?:${secretWords})\\w*\\\\+": ?\\\\+")[^"\\\\]*`, 'gi'), theRest],
  [new RegExp(`((?:${secretWords})\\w*\\\\*": ?\\[)[^\\]]+`, 'gi'), theRest],
  [new RegExp(`((?:${secretWords})\\w*=)[^\\s&"]+`, 'gi'), theRest],
  // An e-mail address, but not a line of a stack: "open@main.jsbundle:1:20".
  [/[^\s"<>()[\],;:/\\@]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)+(?![\w.-]*:\d)/g, all],
  // An IBAN; a Dutch one also as people type it.
  [/\b[A-Z]{2}\d{2}(?: ?[A-Z\d]{4}){2,7}(?: ?[A-Z\d]{1,3})?\b/g, all],
  [/\bNL ?\d{2} ?[A-Z]{4}(?: ?\d){10}\b/gi, all],
  [/\b[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}\b/gi, maskTicketId],
  [/\b\d{4}([ .-]?)\d{4}\1\d{4}\1\d{4}\b/g, all],
  // "Updating purchase 81234567", "ticketId: 81234567", "Calling GetTicketInfo for 81234567".
  [
    /((?:purchase|ticket|barcode)(?: ?id|info)?(?: for)?:? +)[\w-]*\d[\w-]*/gi,
    (match, kept) => kept + maskTicketId(match.slice(kept.length)),
  ],
];
