import type * as Phone from './scrollBy';

export const scrollBy: typeof Phone.scrollBy = (scrollView, distance) => {
  (scrollView.getScrollableNode() as HTMLElement).scrollTop += distance;
};
