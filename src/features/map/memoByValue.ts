import { replaceEqualDeep } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { memo } from 'react';
/** For markers: the answer for a new area repeats most of the former one, in records of its own. */
export function memoByValue<Props extends object>(Marker: ComponentType<Props>) {
  return memo(Marker, (former, next) => replaceEqualDeep(former, next) === former);
}
