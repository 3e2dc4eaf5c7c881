import { expect, test } from './harness/test';

const galleries = ['Buttons overview', 'Icons overview', 'Typography overview', 'Markdown test', 'Bottomsheet test'];
const picture =
  '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="180"><rect width="100%" height="100%"/></svg>';

for (const locale of ['nl-NL', 'en-GB']) {
  test.describe(locale, () => {
    test.use({ locale });

    test('every gallery of the design system opens without an error', async ({ app }) => {
      const errors: string[] = [];
      app.page.on('pageerror', (error) => errors.push(`${error}`));
      app.page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
      });
      await app.page.route('https://picsum.photos/**', (route) =>
        route.fulfill({ contentType: 'image/svg+xml', body: picture }),
      );

      await app.open();
      await app.press(/^(Meer|More),/);
      await app.press('Test screens');
      for (const gallery of galleries) {
        await app.press(gallery);
        await expect(app.page.getByRole('heading', { name: 'Test screens' })).toBeHidden();
        await app.takesPicture(gallery);
        await app.page.goBack();
      }
      expect(errors).toEqual([]);
    });
  });
}
