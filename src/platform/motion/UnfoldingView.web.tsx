import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import type * as Phone from './UnfoldingView';

addStyleSheet(`@keyframes unfolding {
  from { max-height: 0; overflow: hidden; }
  to { max-height: 300px; overflow: hidden; }
}`);

/** Begins with its second frame, as on a phone. */
const unfolding = 'unfolding 600ms cubic-bezier(0.05, 0.9, 0.2, 1) -16ms';

export const UnfoldingView: typeof Phone.UnfoldingView = ({ unfolds, children }) => (
  <div style={{ display: 'flex', flexDirection: 'column', animation: unfolds ? unfolding : undefined }}>{children}</div>
);
