import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';

/** A bank card held to a check-in post. */
export function CheckInPicture({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <Svg viewBox="0 0 180 120" style={StyleSheet.flatten(style)}>
      <Rect x={86} y={12} width={58} height={108} rx={10} fill={Colors.brandBlue} />
      <Rect x={93} y={20} width={44} height={30} rx={5} fill={Colors.clearBlue} />
      <Path
        d="m107 35 6 6 11-12"
        fill="none"
        stroke={Colors.successGreen}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={115} cy={76} r={17} fill={Colors.ovPayPink} />
      <Path
        d="M109 82a9 9 0 0 0 0-12M115 86a15 15 0 0 0 0-20M121 89a20 20 0 0 0 0-26"
        fill="none"
        stroke={Colors.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <G transform="rotate(-14 52 76)">
        <Rect x={18} y={54} width={68} height={44} rx={6} fill={Colors.alertYellow} />
        <Rect x={18} y={63} width={68} height={8} fill={Colors.squidInk} />
        <Rect x={26} y={79} width={14} height={10} rx={2} fill={Colors.white} />
        <Rect x={46} y={84} width={30} height={4} rx={2} fill={Colors.attentionOrange} />
      </G>
    </Svg>
  );
}
