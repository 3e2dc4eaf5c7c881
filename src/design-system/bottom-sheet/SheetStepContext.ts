import { createContext } from 'react';

interface SheetSteps {
  /** Moves the sheet so many snap points up; down for a negative number. */
  step(steps: number): void;
  /** One snap point up, or down from the highest. */
  toggle(): void;
  isHighest(): boolean;
}

export const SheetStepContext = createContext<SheetSteps>({ step: () => {}, toggle: () => {}, isHighest: () => true });
