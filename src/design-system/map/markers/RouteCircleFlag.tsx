import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';

/** Its pole stands over the middle of the circle below it. */
export function RouteCircleFlag({ color = Colors.squidInk }: { color?: string }) {
  return (
    <View style={styles.flag} testID="route-circle-flag">
      <Svg viewBox="0 0 25 25" style={styles.drawing}>
        <Path
          d="M2 1.5a1.5 1.5 0 0 1 3 0V2c4-1.6 6.500 1.600 11 1.200 2.300-.2 4-.9 5.600-1.400.7-.2 1.400.3 1.400 1v9.600c0 .5-.3.9-.7 1-6.800 2.600-10.300-2-17.300.3V25H2Z"
          fill={color}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  flag: { width: 25, height: 25, marginLeft: 18 },
  drawing: { width: 25, height: 25 },
});
