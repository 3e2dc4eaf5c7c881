import type { Random } from '../random';
import type { TransitMode } from './line';
import type { QuaySurvey } from './stop';

/** What the surveyors measured; now and then they have not been there yet. */
export function surveyQuay(mode: TransitMode, random: Random): QuaySurvey | undefined {
  if (random.chance(0.08)) return undefined;
  const isStation = mode === 'Metro' || mode === 'Train';
  const boarding = centimetres(random.between(1.1, 3.2));
  return {
    hasLift: isStation ? random.chance(0.9) : undefined,
    hasStopPlaceAccessRoute: random.chance(0.85),
    hasRamp: isStation ? undefined : random.chance(0.7),
    kerbHeight: kerbHeight(mode, random),
    heightWithEnvironment: isStation ? centimetres(random.between(0.8, 1.1)) : random.pick([0, 0, 0.12, 0.18, 0.3]),
    narrowestPassageWidth: random.chance(0.75) ? centimetres(random.between(0.7, 2.4)) : undefined,
    boardingPositionWidth: boarding,
    alightingPositionWidth: random.chance(0.8) ? centimetres(boarding - random.between(0, 0.4)) : undefined,
  };
}

function kerbHeight(mode: TransitMode, random: Random): number | undefined {
  if (mode === 'Metro' || mode === 'Train') return centimetres(random.between(0.84, 1.05));
  if (mode === 'Tram') return random.pick([0.2, 0.24, 0.28, 0.3]);
  if (mode === 'Ferry') return undefined;
  return random.pick([0, 0.08, 0.12, 0.15, 0.18, 0.18, 0.2]);
}

function centimetres(metres: number): number {
  return Math.round(metres * 100) / 100;
}
