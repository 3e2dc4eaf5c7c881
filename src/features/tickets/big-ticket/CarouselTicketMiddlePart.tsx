import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';

const height = 32;

/** The perforation between the two halves of a big ticket. */
export function CarouselTicketMiddlePart() {
  return (
    <View style={styles.row} aria-hidden>
      <Notch path="M0 0H17V32H0A16 16 0 0 0 0 0Z" />
      <View style={styles.paper}>
        <Svg width="100%" height={height}>
          <Line
            x1={0}
            x2="100%"
            y1={height / 2}
            y2={height / 2}
            stroke={Colors.squidInk}
            strokeWidth={2}
            strokeDasharray="6 6"
          />
        </Svg>
      </View>
      <Notch path="M17 0H0V32H17A16 16 0 0 1 17 0Z" />
    </View>
  );
}

function Notch({ path }: { path: string }) {
  return (
    <Svg width={17} height={height}>
      <Path d={path} fill={Colors.white} />
    </Svg>
  );
}

// The pieces overlap a little: else the ground shows through their seams on some screens.
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height, marginVertical: -1 },
  paper: { flex: 1, marginHorizontal: -1, paddingHorizontal: styleConsts.spacing8, backgroundColor: Colors.white },
});
