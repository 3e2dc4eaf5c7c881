/*
 * Turns a crowding level into a picture and into words for a screen reader. Both look the level up
 * in the same map by its exact name, so a level missing there gets the crossed-out picture and the
 * text for unknown.
 */
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { type IconShape, lineIcon } from '@/design-system/icons/lineIcon';
import { i18n } from '@/localisation/v2/i18n';

/** Three travellers side by side, as many of them filled as the vehicle is crowded. */
function travellers(filled: number, shapes: IconShape[] = []): IconComponent {
  // With 2 filled, positions 0 and 1 get a fill and position 2 stays an outline.
  const drawn = [4.5, 12, 19.5].flatMap((x, position): IconShape[] => {
    const look = { strokeWidth: 1.5, ...(position < filled && { fill: 'currentColor' }) };
    return [
      ['circle', { cx: x, cy: 8, r: 2.2, ...look }],
      ['path', { d: `M${x - 3} 18.5v-2.4a3 3 0 0 1 6 0v2.4z`, ...look }],
    ];
  });
  return lineIcon(() => ({ node: [...drawn, ...shapes] }));
}

const empty = travellers(1);
const noInformation = travellers(0, [['path', { d: 'M3 21 21 4', strokeWidth: 1.5 }]]);

const pictures = new Map<string, IconComponent>([
  ['Empty', empty],
  ['Calm', empty],
  ['Average', travellers(2)],
  ['Crowded', travellers(3)],
  ['Full', travellers(3, [['path', { d: 'M2 22h20' }]])],
]);

export function getOccupancyIcon(occupancy?: string | null): IconComponent {
  return pictures.get(occupancy ?? '') ?? noInformation;
}

export function getOccupancyAccessibilityLabel(occupancy?: string | null): string {
  const { occupancy: title, description } = i18n.components.occupancy;
  // The texts have lower-case keys, so 'Average' becomes 'average'. The assertion holds because a
  // name found in the map is not null.
  const known = pictures.has(occupancy ?? '') ? occupancy!.toLowerCase() : 'unknown';
  return `${title} ${description[known as keyof typeof description]}`;
}
