import type { Operator } from './line';

/** The traveller app's own operator; the app tells its lines by exactly this name. */
export const veluno: Operator = { code: 'VELUNO', name: 'VELUNO' };
export const kustspoor: Operator = { code: 'KSP', name: 'Kustspoor' };
export const landrail: Operator = { code: 'LR', name: 'Landrail' };
