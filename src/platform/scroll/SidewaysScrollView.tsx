import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

/** A row that scrolls without an indicator, also inside a sheet that can be dragged. */
export function SidewaysScrollView(props: Pick<ScrollViewProps, 'contentContainerStyle' | 'children'>) {
  return <ScrollView {...props} horizontal showsHorizontalScrollIndicator={false} />;
}
