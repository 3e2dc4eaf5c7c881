/** `handStop` is where the hand is: 0 where it comes in, 1 where it presses, 2 where it lets go. */
const atStart = { panel: 0, firstText: 1, secondText: 0, hand: 0, handStop: 0, handScale: 1, line: 0 };

type DemoValues = typeof atStart;
/**
 * A step either moves one value or, without `value`, is a pause. The `never` keeps a pause from
 * carrying a `value` and lets the check on `step.value` narrow the type.
 */
type Step = { millis: number } & ({ value: keyof DemoValues; to: number } | { value?: never });

/**
 * Steps run strictly one after another, so changing one duration shifts all that follow.
 */
const steps: Step[] = [
  { millis: 500, value: 'panel', to: 1 },
  { millis: 500 },
  { millis: 1000, value: 'hand', to: 1 },
  { millis: 500, value: 'handStop', to: 1 },
  { millis: 200 },
  { millis: 500, value: 'handScale', to: 0.8 },
  { millis: 0, value: 'line', to: 1 },
  { millis: 100 },
  { millis: 2000, value: 'handStop', to: 2 },
  { millis: 200 },
  { millis: 500, value: 'handScale', to: 1 },
  { millis: 500 },
  { millis: 500, value: 'hand', to: 0 },
  { millis: 500, value: 'line', to: 0 },
  { millis: 500 },
  { millis: 100, value: 'firstText', to: 0 },
  { millis: 100, value: 'secondText', to: 1 },
  { millis: 1000 },
  { millis: 500, value: 'panel', to: 0 },
];

export const demoMillis = steps.reduce((sum, { millis }) => sum + millis, 0);

/** How the demo stands so long after its start. */
export function demoValuesAt(millis: number): DemoValues {
  'worklet';
  // A copy, since the loop writes into it and each call must begin from `atStart`.
  const values = { ...atStart };
  let left = millis;
  for (const step of steps) {
    if (left < 0) break;
    // A step of 0 milliseconds counts as done once reached, which also avoids dividing 0 by 0.
    const part = left >= step.millis ? 1 : left / step.millis;
    // Starts and ends gently: a quarter of the time gives about 0.15 of the change, half gives
    // 0.5.
    const eased = (1 - Math.cos(part * Math.PI)) / 2;
    if (step.value) values[step.value] += (step.to - values[step.value]) * eased;
    left -= step.millis;
  }
  return values;
}
