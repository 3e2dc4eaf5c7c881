import type { GroundAreaKind, GroundLabelKind, GroundLineKind } from '../ground';

/** Where nothing else is drawn. */
export const groundColor = '#E9EFDD';

export const areaColors: Record<GroundAreaKind, string> = {
  wood: '#C9DFBB',
  built: '#F4F1EB',
  industry: '#ECE9EE',
  park: '#CDE7BF',
  square: '#F9F4E6',
  water: '#A8D2EB',
  building: '#E8E3D9',
};

interface LineStyle {
  color: string;
  /** The colour of its edges. */
  casing?: string;
  /** Layout units that it is wide at least. */
  minWidth: number;
  /** Layout units that it is wide at most: rails and routes are signs rather than ground. */
  maxWidth?: number;
  /** Layout units of dash and gap. */
  dash?: [number, number];
}

export const lineStyles: Record<GroundLineKind, LineStyle> = {
  ditch: { color: '#A8D2EB', minWidth: 0.6 },
  path: { color: '#B9C79E', minWidth: 1, maxWidth: 3, dash: [4, 3] },
  street: { color: '#FFFFFF', casing: '#DCD6CA', minWidth: 0.8 },
  road: { color: '#FFFFFF', casing: '#CBC4B6', minWidth: 1.5 },
  avenue: { color: '#FFF1C9', casing: '#D9C38A', minWidth: 2 },
  motorway: { color: '#FBD98A', casing: '#D2A04A', minWidth: 2.5 },
  metro: { color: '#8C9BB8', minWidth: 1.5, maxWidth: 3, dash: [6, 4] },
  tram: { color: '#A3ADBF', minWidth: 0.8, maxWidth: 2 },
  rail: { color: '#7C8798', minWidth: 1.5, maxWidth: 4 },
  ferry: { color: '#5C9CC4', minWidth: 1, maxWidth: 2, dash: [5, 5] },
};

interface LabelStyle {
  weight: 'semiBold' | 'bold';
  color: string;
  /** In capitals, which stand further apart and are a little smaller. */
  isUpperCase?: boolean;
  /** Above this zoom level one is in the middle of the thing, and its name says nothing. */
  maxZoom?: number;
}

export const labelStyles: Record<GroundLabelKind, LabelStyle> = {
  city: { weight: 'bold', color: '#172B4D', maxZoom: 14 },
  town: { weight: 'bold', color: '#172B4D', maxZoom: 15 },
  district: { weight: 'bold', color: '#5D687C', isUpperCase: true, maxZoom: 17 },
  water: { weight: 'semiBold', color: '#23638C' },
  park: { weight: 'semiBold', color: '#34692D' },
  venue: { weight: 'semiBold', color: '#6A4A8C' },
  avenue: { weight: 'semiBold', color: '#3F485A' },
  street: { weight: 'semiBold', color: '#566074' },
};
