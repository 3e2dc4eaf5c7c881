/*
 * Checks that html escapes values once, also inside nested lists, drops false and keeps zero.
 */
import { html } from './html';

test('a value can’t add markup to a page, however deep it stands', () => {
  const rows = ['"><script>', 'A & B'].map((name) => html`<li title="${name}">${false}${0}</li>`);
  expect(html`<ul>${rows}</ul>`.text).toBe(
    '<ul><li title="&#34;&#62;&#60;script&#62;">0</li><li title="A &#38; B">0</li></ul>',
  );
});
