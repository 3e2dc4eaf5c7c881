import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';

const width = 23;
const notchDepth = 10;
/** The card's edge with a bite out of it. */
const notch = 'M0 0A11.5 10 0 0 0 23 0V10.5H0Z';

/** The perforation between a card's body and its stub. */
export function TicketTear() {
  return (
    <View style={styles.strip} aria-hidden>
      <Notch />
      <View style={styles.paper}>
        <Svg width={width} height="100%" style={StyleSheet.absoluteFill}>
          <Line x1={width / 2} x2={width / 2} y1={2} y2="100%" stroke={Colors.heavenBlue} strokeDasharray="3 4" />
        </Svg>
      </View>
      <View style={styles.upsideDown}>
        <Notch />
      </View>
    </View>
  );
}

function Notch() {
  return (
    <Svg width={width} height={notchDepth + 0.5}>
      <Path d={notch} fill={Colors.white} />
    </Svg>
  );
}

// The pieces overlap a little: else the ground shows through their seams on some screens.
const styles = StyleSheet.create({
  strip: { width, marginHorizontal: -0.5 },
  paper: { flex: 1, marginVertical: -0.5, backgroundColor: Colors.white },
  upsideDown: { transform: [{ rotate: '180deg' }] },
});
