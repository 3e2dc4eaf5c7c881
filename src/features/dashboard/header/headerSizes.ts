import { styleConsts } from '@/design-system/style/styleConsts';

/** Points of scrolling in which the header goes from its largest to its smallest. */
export const transitionDistance = 75;

const atRest = { paddingTop: styleConsts.spacing16, logoScale: 1.9 };
const shrunk = { paddingTop: styleConsts.spacing8, logoScale: 1 };
export const logo = { width: 65, height: 22 };

/** The changing sizes of the header. The progress goes from 0, at rest, to 1, at its smallest. */
export function headerSizes(progress: number) {
  'worklet';
  return {
    paddingTop: atRest.paddingTop + (shrunk.paddingTop - atRest.paddingTop) * progress,
    logoScale: atRest.logoScale + (shrunk.logoScale - atRest.logoScale) * progress,
    sloganMargin: -transitionDistance * progress,
  };
}

/** How much lower the header is than at rest. */
export function heightGivenUp(progress: number, sloganHeight: number): number {
  'worklet';
  const { paddingTop, logoScale, sloganMargin } = headerSizes(progress);
  const logoLoss = logo.height * (atRest.logoScale - logoScale);
  return atRest.paddingTop - paddingTop + logoLoss + Math.min(-sloganMargin, sloganHeight);
}
