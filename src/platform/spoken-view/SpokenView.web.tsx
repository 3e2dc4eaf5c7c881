import type { CSSProperties } from 'react';
import { View } from 'react-native';
import type { SpokenViewProps } from './SpokenView';

/** A browser takes no name for a mere box, so the text itself stands in it, too small to be seen. */
export function SpokenView({ text, children, ...view }: SpokenViewProps) {
  return (
    <View {...view}>
      <span style={unseen}>{text}</span>
      <div aria-hidden style={{ display: 'contents' }}>
        {children}
      </div>
    </View>
  );
}

const unseen: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
};
