import { View, type ViewProps } from 'react-native';
import { Sizes } from '../style/Sizes';

export function PaddedView({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[Sizes.containerPadding, style]} />;
}
