import type { Quay } from '../public/stopwise/quays/Quay';
import { getQuayIdentifyingDescriptionFromGroup } from '../public/stopwise/quays/quayDescriptions';

/** By means of transport, then by what tells them apart; those that nothing tells apart come last. */
export function sortQuays(quays: readonly Quay[]): Quay[] {
  const describe = (quay: Quay) => getQuayIdentifyingDescriptionFromGroup(quays, quay);
  return [...quays].sort(
    (a, b) => a.transportType.localeCompare(b.transportType) || compareDescriptions(describe(a), describe(b)),
  );
}

function compareDescriptions(a: string | undefined, b: string | undefined): number {
  return a && b ? a.localeCompare(b) : Number(!a) - Number(!b);
}
