import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { drawView } from '@/testing/drawView';
import { QueryView, type ViewedQuery } from './QueryView';

const lifts = (query: Partial<ViewedQuery<string[]>>, mustBeFresh = false) => (
  <QueryView
    query={{ data: undefined, isError: false, refetch() {}, ...query }}
    failure={{ message: 'Not known' }}
    nothing={{ message: 'No lifts are broken' }}
    mustBeFresh={mustBeFresh}
  >
    {([first]) => <Text>{first}</Text>}
  </QueryView>
);

test.each([
  ['an empty answer', { data: [] }, 'No lifts are broken'],
  ['an answer', { data: ['Zoutwaag'] }, 'Zoutwaag'],
  ['a failure', { isError: true }, 'Not known'],
  ['an answer whose refresh has failed', { data: ['Zoutwaag'], isError: true }, 'Zoutwaag'],
])('%s', async (_name, query, text) => {
  await drawView(lifts(query));
  screen.getByText(text);
});

test('an empty answer to a former question says nothing of this one', async () => {
  await drawView(lifts({ data: [], isPlaceholderData: true }));
  screen.getByTestId('loading-indicator');
  expect(screen.queryByText('No lifts are broken')).toBeNull();
});

test('old content that would mislead gives way to a failure, and "Try again" turns until there is an answer', async () => {
  let answer = () => {};
  const refetch = () => new Promise<void>((resolve) => (answer = resolve));
  await drawView(lifts({ data: ['Zoutwaag'], isError: true, refetch }, true));
  screen.getByText('Not known');

  fireEvent.press(screen.getByText('Try again'));
  await screen.findByTestId('loading-indicator');
  answer();
  await waitFor(() => expect(screen.queryByTestId('loading-indicator')).toBeNull());
});
