import { createContext } from 'react';

export interface RowPlace {
  index: number;
  count: number;
  moveTo: (index: number) => void;
}

/** Where a row stands in its `ReorderableList`. */
export const RowPlaceContext = createContext<RowPlace | undefined>(undefined);
