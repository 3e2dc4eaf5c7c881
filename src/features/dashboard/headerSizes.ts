import type { SharedValue } from 'react-native-reanimated';
import { styleConsts } from '@/design-system/style/styleConsts';

export interface HeaderPlace {
  scrollOffset: SharedValue<number>;
  headerTop: SharedValue<number>;
}

/** Points of scrolling in which the header goes from its largest to its smallest. */
const transitionDistance = 75;

const atRest = { paddingTop: styleConsts.spacing16, logoScale: 1.9 };
const shrunk = { paddingTop: styleConsts.spacing8, logoScale: 1 };
export const logo = { width: 65, height: 22 };

/** The changing sizes of the header, by how far the page has been scrolled and where in it the header stands. */
export function headerSizes({ scrollOffset, headerTop }: HeaderPlace) {
  'worklet';
  const progress = Math.min(Math.max((scrollOffset.value - headerTop.value) / transitionDistance, 0), 1);
  return {
    paddingTop: atRest.paddingTop + (shrunk.paddingTop - atRest.paddingTop) * progress,
    logoScale: atRest.logoScale + (shrunk.logoScale - atRest.logoScale) * progress,
    sloganMargin: -transitionDistance * progress,
  };
}

/** How much lower the header is than at rest. */
export function heightGivenUp(place: HeaderPlace, sloganHeight: SharedValue<number>): number {
  'worklet';
  const { paddingTop, logoScale, sloganMargin } = headerSizes(place);
  const logoLoss = logo.height * (atRest.logoScale - logoScale);
  return atRest.paddingTop - paddingTop + logoLoss + Math.min(-sloganMargin, sloganHeight.value);
}
