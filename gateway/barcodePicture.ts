import type * as BwipJs from 'bwip-js/node';

export type Symbology = 'QR' | 'CODE128' | 'Aztec';

const drawings: Record<Symbology, Omit<BwipJs.RenderOptions, 'text'>> = {
  QR: { bcid: 'qrcode', scale: 5, padding: 4 },
  Aztec: { bcid: 'azteccode', scale: 8, padding: 2 },
  CODE128: { bcid: 'code128', scale: 4, height: 24, paddingwidth: 10 },
};

/** A barcode that any reader can scan, as a PNG picture in Base64. */
export async function barcodePicture(symbology: Symbology, text: string): Promise<string> {
  // The library is large, and most gateways that tests start never draw a barcode.
  const { toBuffer }: typeof BwipJs = require('bwip-js/node');
  const picture = await toBuffer({ ...drawings[symbology], text, backgroundcolor: 'FFFFFF' });
  return picture.toString('base64');
}
