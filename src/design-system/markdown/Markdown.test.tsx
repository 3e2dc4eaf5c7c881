import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image, Linking } from 'react-native';
import { Markdown } from './Markdown';
import { PreRedesignMarkdown } from './PreRedesignMarkdown';

const openUrl = jest.spyOn(Linking, 'openURL');
const afterOpenUrl = jest.fn();
beforeEach(() => jest.clearAllMocks());

test.each([
  ['Markdown', (text: string) => <Markdown afterOpenUrl={afterOpenUrl}>{text}</Markdown>],
  ['PreRedesignMarkdown', (text: string) => <PreRedesignMarkdown value={text} afterOpenUrl={afterOpenUrl} />],
])('%s opens a pressed link once and then goes on', async (_name, markdown) => {
  openUrl.mockResolvedValue(true);
  render(markdown('Read the [conditions](https://example.com/conditions).'));

  fireEvent.press(screen.getByRole('link'));

  await waitFor(() => expect(afterOpenUrl).toHaveBeenCalledTimes(1));
  expect(openUrl.mock.calls).toEqual([['https://example.com/conditions']]);
});

test('an address without a scheme, as the CMS writes it, is completed', async () => {
  openUrl.mockResolvedValue(true);
  jest.spyOn(Image, 'getSize').mockImplementation(async () => ({ width: 4, height: 3 }));
  render(<PreRedesignMarkdown value={'[Map](//files.example/map.pdf)\n\n![Tram](//app.test/web/cms/tram.png)'} />);

  fireEvent.press(screen.getByRole('link'));

  await waitFor(() => expect(openUrl.mock.calls).toEqual([['https://files.example/map.pdf']]));
  expect(screen.UNSAFE_getByType(Image).props.source.uri).toBe('http://app.test/web/cms/tram.png');
});

test('an editor can link to a screen of the app', async () => {
  openUrl.mockResolvedValue(true);
  render(<PreRedesignMarkdown value="[Buy a day ticket](velunoapp://tickets/travel)" />);

  fireEvent.press(screen.getByRole('link'));

  await waitFor(() => expect(openUrl.mock.calls).toEqual([['velunoapp://tickets/travel']]));
});

test('a link that nothing can open changes nothing', async () => {
  openUrl.mockRejectedValue(new Error('No app for this address'));
  render(<PreRedesignMarkdown value="[Call us](tel:0100000000)" afterOpenUrl={afterOpenUrl} />);

  fireEvent.press(screen.getByRole('link'));

  await waitFor(() => expect(openUrl).toHaveBeenCalledTimes(1));
  await expect(openUrl.mock.results[0]!.value).rejects.toThrow();
  expect(afterOpenUrl).not.toHaveBeenCalled();
});

test('nothing that would run in the app is ever opened', async () => {
  render(<PreRedesignMarkdown value="[a](javascript:alert(1)) [b](intent://pay) <script>alert(1)</script>" />);

  for (const link of screen.queryAllByRole('link')) fireEvent.press(link);

  await Promise.resolve();
  expect(openUrl).not.toHaveBeenCalled();
});
