import { pictureUrl } from './pictureUrl';

test.each([
  ['//app.test/web/cms/tram.svg', 'http://app.test/web/cms/tram.svg'],
  ['//app.test.example/tram.svg', 'https://app.test.example/tram.svg'],
])('%s is completed to %s', (address, url) => expect(pictureUrl(address)).toBe(url));
