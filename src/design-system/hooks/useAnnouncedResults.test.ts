import { renderHook } from '@testing-library/react-native';
import { announce } from '@/platform/announcing/announce';
import { useAnnouncedResults } from './useAnnouncedResults';

jest.mock('@/platform/announcing/announce');

test('each search is told, also one that finds as much as the last', () => {
  const { rerender } = renderHook((found: string[]) => useAnnouncedResults(found.length, found), {
    initialProps: ['Zoutwaag', 'Zoutmuseum'],
  });
  const next = ['Lindenpark', 'Lindenplein'];
  for (const found of [next, next, []]) rerender(found);
  expect(announce).toHaveBeenCalledTimes(2);
});
