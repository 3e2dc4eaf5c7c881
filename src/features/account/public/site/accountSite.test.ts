/*
 * Checks that the token goes along only within the site. The address has no closing slash, so
 * ".elsewhere.example" would lengthen the host name itself.
 */
import { accountSiteSource } from './accountSite';

jest.mock('@/app/configuration/configuration', () => ({ configuration: { MIJN_VELUNO_URL: 'https://shop.example' } }));

test.each([
  ['/flex/basic', true],
  ['.elsewhere.example/flex', false],
  ['@elsewhere.example/flex', false],
  [':no-port', false],
])('with the path "%s" the token goes along: %s', (path, goesAlong) => {
  expect(accountSiteSource(path, 'token').login !== undefined).toBe(goesAlong);
});
