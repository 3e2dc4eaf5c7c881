import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../colors/Colors';
import { TransportTypeIcon } from '../icons/TransportTypeIcon';

interface RouteTransportTypeCircleProps {
  color: string;
  transportType: string;
  style?: StyleProp<ViewStyle>;
}

export function RouteTransportTypeCircle({ color, transportType, style }: RouteTransportTypeCircleProps) {
  return (
    <View style={[styles.circle, { borderColor: color }, style]} testID="route-circle">
      <TransportTypeIcon transportType={transportType} fill={color} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  icon: { width: 17, height: 17 },
});
