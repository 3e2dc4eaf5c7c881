import { randomUUID } from 'node:crypto';
import { barcodePicture } from '../barcodePicture';
import type { Office } from '../office';
import { html } from '../web/html';
import { pageLanguage, sendPage } from '../web/sendPage';

const texts = {
  nl: 'Scan deze QR-code met de app om in te loggen.',
  en: 'Scan this QR code with the app to sign in.',
};

/** The login page of the travel assistant's web dashboard: a code to hold before the app's scanner. */
export const trevvoDashboard: Office = (routes) => {
  routes.get('/site/trevvo', async (request, reply) => {
    const code = await barcodePicture('QR', `trevvo-session:${randomUUID()}`);
    const body = html`<p>${texts[pageLanguage(request)]}</p><img alt="QR" width="320" src="data:image/png;base64,${code}">`;
    return sendPage(reply, { title: 'Trevvo dashboard', body });
  });
};
