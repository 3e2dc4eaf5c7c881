import type { ReactNode } from 'react';

export type CameraProblem = 'refused' | 'absent';

export interface CodeScannerProps {
  /** Runs again and again for as long as a QR code is in view. */
  onRead: (text: string) => void;
  /** What stands in the place of the camera's picture. */
  renderProblem: (problem: CameraProblem) => ReactNode;
}
