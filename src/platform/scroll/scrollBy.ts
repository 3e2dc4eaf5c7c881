import type { ScrollView } from 'react-native';

export function scrollBy(scrollView: ScrollView, distance: number): void {
  const { scrollTop } = scrollView.getNativeScrollRef() as unknown as { scrollTop: number };
  scrollView.scrollTo({ y: scrollTop + distance, animated: false });
}
