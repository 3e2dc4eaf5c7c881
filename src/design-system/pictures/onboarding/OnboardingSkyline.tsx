import { useId } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import { Clouds, House, Sign, Tram, Tree } from './streetParts';

interface OnboardingSkylineProps {
  language: 'nl' | 'en';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const signs = {
  nl: { stop: 'Halte', detour: 'Omleiding', theatre: 'Schouwburg' },
  en: { stop: 'Stop', detour: 'Detour', theatre: 'Theatre' },
};

const houseColors = [
  Colors.bloodOrange,
  Colors.pacificBlue,
  Colors.attentionOrange,
  Colors.deepOcean,
  Colors.brandBlue,
];
const roofs = ['gable', 'steps', 'flat', 'gable', 'flat'] as const;

/** One street for all pages: each page shows the next part of it, from morning to evening along one line. */
export function OnboardingSkyline({ language, style, testID }: OnboardingSkylineProps) {
  const words = signs[language];
  // A browser takes the first gradient of an id, also from a page that is hidden.
  const sky = useId();
  return (
    <Svg viewBox="0 0 2020 340" preserveAspectRatio="xMidYMax slice" style={StyleSheet.flatten(style)} testID={testID}>
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor={Colors.heavenBlue} />
          <Stop offset="0.55" stopColor={Colors.heavenBlue} />
          <Stop offset="1" stopColor={Colors.brandBlue} />
        </LinearGradient>
      </Defs>
      {/* Ends behind the ground: it would shine through that one's lower edge. */}
      <Rect width={2020} height={310} fill={`url(#${sky})`} />
      <Circle cx={250} cy={80} r={34} fill={Colors.alertYellow} />
      <Circle cx={1900} cy={70} r={26} fill={Colors.white} />
      <Clouds
        places={[
          [60, 90],
          [470, 70],
          [860, 100],
          [1240, 70],
          [1580, 96],
        ]}
      />
      <G transform="translate(0 300)">
        <G opacity={0.55}>
          {Array.from({ length: 17 }, (_, index) => (
            <House
              key={index}
              x={index * 92 + (index % 3) * 8}
              width={70 + (index % 4) * 8}
              height={92 + ((index * 37) % 5) * 18}
              color={houseColors[(index * 2) % 5]!}
              roof={roofs[(index * 3) % 5]!}
            />
          ))}
        </G>
        {[86, 372, 655, 1010, 1290].map((x) => (
          <Tree key={x} x={x} />
        ))}
        <Sign x={470} words={words.stop} />
        <Tram x={740} color={Colors.bloodMoon} />
        <Sign x={1110} words={words.detour} />
        <Sign x={1560} words={words.theatre} />
        <Ferry />
      </G>
      <Path d="M0 300h1640v40H0Z" fill={Colors.squidInk} />
      <Path d="M1640 304h380v36h-380Z" fill={Colors.deepOcean} />
      <Path d="M20 320h1980" stroke={Colors.white} strokeWidth={5} strokeLinecap="round" />
      {[195, 521, 847, 1173, 1499, 1825].map((x) => (
        <Circle key={x} cx={x} cy={320} r={9} fill={Colors.squidInk} stroke={Colors.white} strokeWidth={5} />
      ))}
    </Svg>
  );
}

function Ferry() {
  return (
    <G transform="translate(1760 6)">
      <Path d="M40-52h110v-22H70Z" fill={Colors.clearBlue} />
      <Path d="M20-30h160v-24H36Z" fill={Colors.white} />
      <Path d="M0-30h200l-22 34H26Z" fill={Colors.bloodMoon} />
      <Path d="M56-42h110M78-63h60" stroke={Colors.pacificBlue} strokeWidth={8} strokeDasharray="14 8" />
    </G>
  );
}
