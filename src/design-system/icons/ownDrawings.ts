import { __iconData as heartIcon } from 'lucide-react-native/icons/heart';
import { __iconData as mapPinIcon } from 'lucide-react-native/icons/map-pin';
import { __iconData as messageIcon } from 'lucide-react-native/icons/message-circle';
import { __iconData as cyclistIcon } from 'lucide-react-native/icons/person-cycling';
import { __iconData as ticketIcon } from 'lucide-react-native/icons/ticket';
import type { Drawing, IconShape } from './lineIcon';

/** Drawings that the icon package lacks, in its manner: lines 2 wide on a ground of 24 by 24. */

const path = (d: string, more?: IconShape[1]): IconShape => ['path', { d, ...more }];
const circle = (cx: number, cy: number, r: number, more?: IconShape[1]): IconShape => [
  'circle',
  { cx, cy, r, ...more },
];
const rect = (x: number, y: number, width: number, height: number, rx: number): IconShape => [
  'rect',
  { x, y, width, height, rx },
];
const solid = { fill: 'currentColor' };

const mapPinOutline = mapPinIcon.node[0] as IconShape;
const ticketOutline = ticketIcon.node[0] as IconShape;
const card = rect(2, 5, 20, 14, 2);
const sign = rect(2, 4, 20, 16, 3);

export const chevronDown: Drawing = { node: [path('m4.5 8.5 7.5 7.5 7.5-7.5')] };
export const chevronLeft: Drawing = { node: [path('M15.5 4.5 8 12l7.5 7.5')] };
export const chevronRight: Drawing = { node: [path('M8.5 4.5 16 12l-7.5 7.5')] };
export const chevronUp: Drawing = { node: [path('M4.5 15.5 12 8l7.5 7.5')] };

export const heartFilled: Drawing = { node: heartIcon.node.map(([tag, line]) => [tag, { ...line, ...solid }]) };
export const info: Drawing = { node: [path('M9.5 10H12v10'), path('M8.5 20h7'), circle(12, 4.5, 1, solid)] };
export const moreBurger: Drawing = { node: [path('M4 7.5h16'), path('M4 12h16'), path('M4 16.5h16')] };

export const parkAndRide: Drawing = {
  node: [
    sign,
    path('M6.5 16V8h2.2a2.3 2.3 0 0 1 0 4.6H6.5'),
    path('M13.5 16V8h2.2a2.3 2.3 0 0 1 0 4.6h-2.2m2 0 2 3.4'),
  ],
};
export const languageEn: Drawing = {
  node: [sign, path('M9.5 8.5H6.5v7h3'), path('M6.5 12h2.5'), path('M13 15.5v-7l4.5 7v-7')],
};
export const languageNl: Drawing = { node: [sign, path('M6.5 15.5v-7l4.5 7v-7'), path('M14.5 8.5v7h3')] };

export const barcodeTicket: Drawing = { node: [ticketOutline, path('M8 9.5v5'), path('M12 9.5v5'), path('M16 9.5v5')] };
export const nightTicket: Drawing = {
  node: [ticketOutline, path('M15.4 13.2a3.6 3.6 0 1 1-4-4.8 2.9 2.9 0 0 0 4 4.8Z', { strokeWidth: 1.5, ...solid })],
};

export const ovCard: Drawing = { node: [card, rect(6, 9, 4, 3.5, 1), path('M6 16h.01'), path('M14 15.5h4')] };
export const ovpayCard: Drawing = {
  node: [card, path('M6 15.5h2'), path('M12 9.5a5 5 0 0 1 0 5'), path('M15.5 8.2a8.4 8.4 0 0 1 0 7.6')],
};
export const ovChipSymbol: Drawing = {
  node: [
    rect(3, 4, 18, 16, 3),
    rect(8, 9, 8, 6, 1.5),
    path('M12 4v5'),
    path('M12 15v5'),
    path('M3 12h5'),
    path('M16 12h5'),
  ],
};

export const detour: Drawing = {
  node: [path('M2 17c5 0 3.5-11 7.5-11S13 17 18 17h4'), path('m19 14 3 3-3 3'), path('M9.5 17h.01')],
};
export const elevator: Drawing = { node: [rect(4, 2, 16, 20, 2), path('m9 9.5 3-3 3 3'), path('m9 14.5 3 3 3-3')] };
export const escalator: Drawing = {
  node: [path('M3 21h4v-4h4v-4h4V9h6'), path('m3.5 12 7-7'), path('M5 4h6v6')],
};
export const eyeWithCheckmark: Drawing = {
  node: [
    path('M11 18.98A10.75 10.75 0 0 1 2.062 12.348a1 1 0 0 1 0-.696 10.75 10.75 0 0 1 19.876 0'),
    circle(12, 12, 3),
    path('m15 18.5 2.5 2.5 4.5-5'),
  ],
};
export const favoriteLocation: Drawing = {
  node: [
    mapPinOutline,
    path('M12 13.4 9.4 10.7a1.7 1.7 0 0 1 2.4-2.4l.2.2.2-.2a1.7 1.7 0 0 1 2.4 2.4Z', { strokeWidth: 1, ...solid }),
  ],
};
export const otherLocation: Drawing = {
  node: [mapPinOutline, path('M8.5 10h.01'), path('M12 10h.01'), path('M15.5 10h.01')],
};
export const lineWithLookingGlass: Drawing = {
  node: [
    path('M5 3v18'),
    circle(5, 7, 1.5, solid),
    circle(5, 17, 1.5, solid),
    circle(15, 11, 5),
    path('m22 18-3.4-3.4'),
  ],
};
export const stop: Drawing = {
  node: [
    rect(4, 2, 16, 11, 2),
    path('M4 7.5h16'),
    path('M8 10.25h.01'),
    path('M16 10.25h.01'),
    path('M12 13v9'),
    path('M8 22h8'),
  ],
};
export const trainStation: Drawing = {
  node: [
    path('M2 8.5 12 3l10 5.5'),
    rect(6.5, 9.5, 11, 9, 3),
    path('M6.5 14h11'),
    path('m8.5 18.5-2 3'),
    path('m15.5 18.5 2 3'),
  ],
};

export const facebook: Drawing = {
  node: [circle(12, 12, 10, solid), path('M15.5 7.5H15a3 3 0 0 0-3 3V22M9 13h6', { stroke: '#FFFFFF' })],
};

const handset = path(
  'M13.832 16.568a1 1 0 0 0 1.213-.303l.355-.465A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.468.351a1 1 0 0 0-.292 1.233 14 14 0 0 0 6.392 6.384',
  { transform: 'translate(7.2 7.2) scale(.4)', ...solid },
);
export const whatsApp: Drawing = { node: [...messageIcon.node, handset] };
export const whatsAppColored: Drawing = {
  node: [
    ...messageIcon.node.map(([tag, line]): IconShape => [tag, { ...line, ...solid }]),
    ['path', { ...handset[1], fill: '#FFFFFF', stroke: '#FFFFFF' }],
  ],
};

const electric = path('M6 1.5 3.5 5.5H7L4.5 9.5', { strokeWidth: 1.5 });
const shared = path('M20.5 7c-1.5-1.6-2.3-2.7-2.3-3.7a2.3 2.3 0 0 1 4.6 0c0 1-.8 2.1-2.3 3.7Z', {
  strokeWidth: 0.5,
  ...solid,
});

const bicycleLines: IconShape[] = [
  circle(5.5, 17, 3.5),
  circle(18.5, 17, 3.5),
  path('M5.5 17 9 11h6.2L12 17H5.5', { strokeWidth: 1.5 }),
  path('M12 17 8.5 8.5M7 8.5h3', { strokeWidth: 1.5 }),
  path('M18.5 17 14.5 7.5h2', { strokeWidth: 1.5 }),
];
const mopedLines: IconShape[] = [
  circle(5.5, 18.5, 2.5),
  circle(18.5, 18.5, 2.5),
  path('M14 6h2.5l2 10'),
  path('M8 18.5h5.5l3.5-7'),
  path('M3 15c0-2 1.5-3 3.5-3H11c0 3.5-1 6.5-3 6.5'),
];

export const bicycle: Drawing = { node: bicycleLines };
export const privateElectricBicycle: Drawing = { node: [...cyclistIcon.node, electric] };
export const publicBicycle: Drawing = { node: [...bicycleLines, shared] };
export const publicElectricBicycle: Drawing = { node: [...bicycleLines, shared, electric] };
export const privateMoped: Drawing = { node: mopedLines };
export const publicMoped: Drawing = { node: [...mopedLines, shared] };
