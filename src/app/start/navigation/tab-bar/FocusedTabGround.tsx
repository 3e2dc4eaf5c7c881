import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';

/** Lifts the bar's edge around the blue circle in which the focused tab's icon stands. */
export function FocusedTabGround() {
  return (
    <>
      <Svg viewBox="0 0 72 20" style={styles.hat}>
        <Path d="M0 20C5 20 8.7 14.6 12 10.8A32 32 0 0 1 60 10.8C63.3 14.6 67 20 72 20Z" fill={Colors.white} />
      </Svg>
      <View style={styles.circle} />
    </>
  );
}

const styles = StyleSheet.create({
  hat: { position: 'absolute', bottom: styleConsts.navigationBarHeight - 8, width: 72, height: 20 },
  circle: { position: 'absolute', bottom: 28, width: 48, height: 48, borderRadius: 24, backgroundColor: '#0C5CA9' },
});
