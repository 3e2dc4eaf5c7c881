import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

interface Props extends Pick<ScrollViewProps, 'contentContainerStyle' | 'children'> {
  /** There is nothing in it to press, so a keyboard has to reach the row itself. */
  isTextOnly?: boolean;
}

/** A row that scrolls without an indicator, also inside a sheet that can be dragged. */
export function SidewaysScrollView({ isTextOnly, ...props }: Props) {
  return (
    <ScrollView {...props} tabIndex={isTextOnly ? 0 : undefined} horizontal showsHorizontalScrollIndicator={false} />
  );
}
