import type { View } from 'react-native';

export interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

/** Where a view lies in the app's window, which is also what a modal places its content in. */
export function measureInWindow(view: View, onMeasured: (box: Box) => void): void {
  view.measureInWindow((left, top, width, height) => onMeasured({ top, left, width, height }));
}
