import { Colors } from '@/design-system/colors/Colors';

/** Where a stop lies on its trip, seen from the traveller's stop. */
export interface StopIndexProps {
  isEven: boolean;
  isFirst: boolean;
  isLast: boolean;
  isPrevious: boolean;
  isCurrent: boolean;
  isHidden: boolean;
  isFirstNonHidden: boolean;
}

interface StopList {
  length: number;
  /** -1 without a stop of the traveller. */
  selectedIndex: number;
  isFolded?: boolean;
}

const previousStopsShown = 2;

/** Folding a single stop away would save no room. */
export function canFold(selectedIndex: number): boolean {
  return selectedIndex > previousStopsShown + 1;
}

export function getStopIndexProps(
  index: number,
  { length, selectedIndex, isFolded = false }: StopList,
): StopIndexProps {
  const firstShown = selectedIndex - previousStopsShown;
  return {
    isEven: index % 2 === 0,
    isFirst: index === 0,
    isLast: index === length - 1,
    isPrevious: index < selectedIndex,
    isCurrent: index === selectedIndex,
    isHidden: isFolded && index < firstShown,
    isFirstNonHidden: isFolded && index === firstShown,
  };
}

export function isKeyStop({ isFirst, isLast, isCurrent }: StopIndexProps): boolean {
  return isFirst || isLast || isCurrent;
}

/** Of the stop's circle, on the map and in the list alike. */
export function getStopColor(place: StopIndexProps, isCancelled: boolean): string {
  if (place.isPrevious) return Colors.dolphinGrey;
  if (isCancelled) return Colors.warningRed;
  return isKeyStop(place) ? Colors.squidInk : Colors.royalBlue;
}
