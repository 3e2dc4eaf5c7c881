/*
 * Draws a battery at six fixed levels, once when the module loads, and picks the one nearest to a
 * charge in percent.
 */
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { type IconShape, lineIcon } from '@/design-system/icons/lineIcon';

export const BatteryIcons = {
  empty: battery(0),
  p20: battery(0.2),
  p40: battery(0.4),
  p60: battery(0.6),
  p80: battery(0.8),
  full: battery(1),
};

/**
 * Upper bounds are included: 30 gives `p20` and 31 gives `p40`. Values below 0 or above 100 end up
 * at the empty or the full one.
 */
export function getBatteryIcon(stateOfCharge: number): IconComponent {
  if (stateOfCharge <= 10) return BatteryIcons.empty;
  if (stateOfCharge <= 30) return BatteryIcons.p20;
  if (stateOfCharge <= 50) return BatteryIcons.p40;
  if (stateOfCharge <= 70) return BatteryIcons.p60;
  return stateOfCharge <= 90 ? BatteryIcons.p80 : BatteryIcons.full;
}

/**
 * `charge` runs from 0 to 1 and scales the inner bar, which is 14 wide when full: 0.4 gives 5.6.
 */
function battery(charge: number): IconComponent {
  const node: IconShape[] = [
    ['rect', { x: '1', y: '6', width: '19', height: '12', rx: '2' }],
    ['path', { d: 'M23 10v4' }],
    ['rect', { x: '3.5', y: '8.5', width: String(14 * charge), height: '7', fill: 'currentColor', stroke: 'none' }],
  ];
  return lineIcon(() => ({ node }));
}
