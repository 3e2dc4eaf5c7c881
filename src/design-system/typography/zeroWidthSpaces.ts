import type { ReactNode } from 'react';

const ZeroWidthSpace = '\u200B';

/** Lets a long word break after its hyphens. */
function addZeroWidthSpaces(text: string): string {
  return text.replaceAll('-', `-${ZeroWidthSpace}`);
}

export function breakAfterHyphens(children: ReactNode): ReactNode {
  return typeof children === 'string' ? addZeroWidthSpaces(children) : children;
}
