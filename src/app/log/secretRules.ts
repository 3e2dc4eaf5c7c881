export const mask = '***';

const secretWords =
  'token|authorization|password|secret|signing.?key|barcode|action_?code|e-?mail|iban|x_?bot|card_?(?:number|id)';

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

/** The example has between « and » what the rule masks. */
type Rule = [example: string, pattern: RegExp, replace: (match: string, kept: string) => string];

const all = () => mask;
const theRest = (_: string, kept: string) => kept + mask;

/** For secrets in running text, in the order in which they apply. */
export const textRules: Rule[] = [
  // Pictures, of barcodes too.
  ['shows data:image/png;base64,«iVBOR/w0KGgo+AA/==»', /(data:[\w/+-]+;base64,)[\w+/=]+/g, theRest],
  // Push tokens and barcode contents: long runs without a blank or a path separator.
  ['registered «dQw4w9WgXcQ:APA91bZx8_k-Zx8_k-Zx8_k-Zx8_k-Zx8_k-Zx8_k-Zx8_k-Zx8_k-»', /[\w+=:-]{64,}/g, all],
  ['Authorization: Bearer «c2Vj.cmV0»', /\b(Bearer )[\w.~+/=-]+/gi, theRest],
  ['token «eyJhbGciOiJIUzI1NiJ9.eyJ4Ijoi.c2ln» ended', /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, all],
  // Card ids, card numbers and push tokens in an address. A bracket or quote at its end is the text's.
  ["GET [/api/trips?«name=o'x(1)&xBots=a1b2»] - 200", /(\/[^\s/?"]*\?)[^\s"<>]*[^\s"<>\])'\\]/g, theRest],
  [
    'https://host/api/emv/debt/«4f5e-88» - 404 - Not Found',
    /(\/emv\/(?:debt|travelHistory\/missedCheckInOut)\/)[^\s/?#"'<>()[\]]+/gi,
    theRest,
  ],
  // JSON text that is cut off, so that it can't be read as such: a member, one within quoted JSON, a list.
  ['{"accessToken":"«a\\"bc»","n":', new RegExp(`((?:${secretWords})\\w*": ?")(?:\\\\.|[^"])*`, 'gi'), theRest],
  [
    '{"body":"{\\"Password\\":\\"«abc»\\",',
    new RegExp(`((?:${secretWords})\\w*\\\\+": ?\\\\+")[^"\\\\]*`, 'gi'),
    theRest,
  ],
  ['{"xBots":[«"a","b"»],"n":', new RegExp(`((?:${secretWords})\\w*\\\\*": ?\\[)[^\\]]+`, 'gi'), theRest],
  // A field of a form. It would take the bracket after an address too, so addresses come first.
  ['grant=refresh&refresh_token=«abc»&n=1', new RegExp(`((?:${secretWords})\\w*=)[^\\s&"]+`, 'gi'), theRest],
  // An e-mail address, but not a line of a stack: "open@main.jsbundle:1:20".
  [
    "No account for «zoë.o'hara@post.example».",
    /[^\s"<>()[\],;:/\\@]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)+(?![\w.-]*:\d)/g,
    all,
  ],
  // An IBAN; a Dutch one also as people type it.
  ['«BE68 5390 0754 7034» is refused', /\b[A-Z]{2}\d{2}(?: ?[A-Z\d]{4}){2,7}(?: ?[A-Z\d]{1,3})?\b/g, all],
  ['«nl91 abna 0417 1643 00» is refused', /\bNL ?\d{2} ?[A-Z]{4}(?: ?\d){10}\b/gi, all],
  // A ticket's id.
  ['lost «3f2b8c1e-5a47-4d09-9b6e-7c1d2e3f»4a5b', /\b[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}\b/gi, maskTicketId],
  // A card's number.
  ['card «3528 0012 3456 7890»', /\b\d{4}([ .-]?)\d{4}\1\d{4}\1\d{4}\b/g, all],
  // A ticket's id again: "Updating purchase 81234567", "ticketId: 81234567".
  [
    'Calling GetTicketInfo for «8123»4567',
    /((?:purchase|ticket|barcode)(?: ?id|info)?(?: for)?:? +)[\w-]*\d[\w-]*/gi,
    (match, kept) => kept + maskTicketId(match.slice(kept.length)),
  ],
];
