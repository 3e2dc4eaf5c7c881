import type { CSSAnimationProperties } from 'react-native-reanimated';

const endless = { animationIterationCount: 'infinite' } as const;

/** Comes in at the left, passes by and is gone for a moment. */
export const passingBy: CSSAnimationProperties = {
  ...endless,
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    '80%': { transform: [{ translateX: '100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: 7000,
  animationTimingFunction: 'linear',
};

export const hovering: CSSAnimationProperties = {
  ...endless,
  animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: '-3%' }] } },
  animationDuration: 900,
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
};

/** Goes to the right, stays there for a moment and comes back. */
export const tapping: CSSAnimationProperties = {
  ...endless,
  animationName: {
    from: { transform: [{ translateX: 0 }] },
    '35%': { transform: [{ translateX: '12%' }] },
    '60%': { transform: [{ translateX: '12%' }] },
    to: { transform: [{ translateX: 0 }] },
  },
  animationDuration: 2600,
  animationTimingFunction: 'ease-in-out',
};

/** Shows while a card is held to the reader by `tapping`. */
export const lightingUp: CSSAnimationProperties = {
  ...endless,
  animationName: {
    from: { opacity: 0 },
    '33%': { opacity: 0 },
    '38%': { opacity: 1 },
    '60%': { opacity: 1 },
    '68%': { opacity: 0 },
    to: { opacity: 0 },
  },
  animationDuration: 2600,
};

/** Turns about the middle of the picture once a day of six seconds. */
export const dayAndNight: CSSAnimationProperties = {
  ...endless,
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 6000,
  animationTimingFunction: 'linear',
};

export const searching: CSSAnimationProperties = {
  ...endless,
  animationName: {
    from: { transform: [{ translateX: 0 }, { translateY: 0 }] },
    '40%': { transform: [{ translateX: '-14%' }, { translateY: '18%' }] },
    '70%': { transform: [{ translateX: '-14%' }, { translateY: '18%' }] },
    to: { transform: [{ translateX: 0 }, { translateY: 0 }] },
  },
  animationDuration: 4000,
  animationTimingFunction: 'ease-in-out',
};
