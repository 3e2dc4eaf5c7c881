/*
 * Checks what the news screen shows for different answers and failures. The first table lets the
 * test gateway answer, the second makes fetch itself reject. Both end in expectNewsToRead, which
 * starts a new app, draws the screen and waits for the text.
 */
import { screen } from '@testing-library/react-native';
import { TimeoutError } from '@/app/gateway/TimeoutError';
import { drawView } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import type { Failure } from '../../../../gateway/orderedFailures';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { WebContentfulApi } from '../public/news/WebContentfulApi';
import { WebContentfulService } from '../public/news/WebContentfulService';
import { NewsScreen } from './NewsScreen';

let gateway: TestGateway;
beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

/**
 * The image refers to an entry that the answer does not include; the item's title must still
 * appear.
 */
const withLostPicture = {
  sys: { id: '1' },
  fields: { title: 'New trams', slug: '/a', image: { sys: { id: 'gone' } } },
};

// An empty list is a valid answer with a message of its own, while a body without items counts as
// a failure, just like a 503.
test.each<[Failure, string]>([
  [{ status: 200, body: { items: [withLostPicture] } }, 'New trams'],
  [{ status: 200, body: { items: [] } }, 'There is no news available currently, check again later'],
  [{ status: 200, body: {} }, 'Could not retrieve news items.'],
  [{ status: 503 }, 'Could not retrieve news items.'],
])('the answer %j reads "%s"', async (answer, text) => {
  gateway.order('/websitecontentful', answer);
  await expectNewsToRead(text);
});

// Here no answer arrives at all, and both kinds of error must lead to the same message.
test.each([new TypeError('Network request failed'), new TimeoutError('No answer in 15000 ms')])(
  '%s is told as a network error',
  async (failure) => {
    const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(failure);
    await expectNewsToRead('No news found due to a network error.');
    fetch.mockRestore();
  },
);

/**
 * Retries are off, so a failure shows at once and not after repeated tries. The binding and this
 * default are set before the draw, so that the screen starts with them. No expect is needed,
 * because findByText rejects when the text does not appear.
 */
async function expectNewsToRead(text: string): Promise<void> {
  const app = await startTestApp({ gateway });
  app.injector.bindTo(WebContentfulService, new WebContentfulService(app.injector.resolve(WebContentfulApi), ''));
  app.queryClient.setDefaultOptions({ queries: { retry: false } });
  await drawView(<NewsScreen />, app);
  await screen.findByText(text);
}
