import { simplify } from './matching';
import type { Place } from './place';

/** A readable id that stays the same as long as the names do, such as "address.lindervoort.torenstraat.12". */
export function placeId(type: Place['type'], ...names: string[]): string {
  return [type.toLowerCase(), ...names.map((name) => simplify(name).replaceAll(' ', '-'))].join('.');
}
