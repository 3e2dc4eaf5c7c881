/*
 * Draws the other maker's logo and an animated picture, both around the same letter shape. Mark
 * places that shape by a transform; the animation pairs each drawing with a motion and leaves the
 * moving to MovingPicture.
 */
import { Circle, Path, Rect, Svg, Text } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import { MovingPicture } from '@/design-system/pictures/moving/MovingPicture';
import { dayAndNight, hovering } from '@/design-system/pictures/moving/motions';
import { Fonts } from '@/design-system/typography/Fonts';

const plum = '#6B2D7B';
/**
 * Runs from (-30, -26) down to (0, 30) and up to (30, -26), around the origin, so that a translate
 * alone sets its place.
 */
const letterV = 'M-30-26 0 30l30-56';

/**
 * Built once, when the module loads; Mark can be used above its definition because function
 * declarations are hoisted.
 */
const layers = [
  {
    drawing: (
      <>
        <Circle cx={100} cy={22} r={14} fill={Colors.attentionOrange} />
        <Rect x={154} y={126} width={26} height={26} rx={4} fill={Colors.brandBlue} />
        <Path d="m32 122 16 28H16Z" fill={Colors.successGreen} />
      </>
    ),
    motion: dayAndNight,
  },
  { drawing: <Mark transform="translate(100 100)" />, motion: hovering },
];

export function VarendalAnimation() {
  return <MovingPicture width={200} height={200} layers={layers} style={{ width: 200 }} />;
}

/**
 * The letter is scaled before it is moved, so it spans x = 22 ± 13.5, about 4 to 40 with its
 * stroke, and stays clear of the text at 50.
 */
export function VarendalLogo() {
  return (
    <Svg width={190} height={48} viewBox="0 0 190 48">
      <Mark transform="translate(22 23) scale(.45)" />
      <Text x={50} y={35} fontFamily={Fonts.bold} fontSize={32} fill={plum}>
        Varendal
      </Text>
    </Svg>
  );
}

function Mark({ transform }: { transform: string }) {
  return (
    <Path
      d={letterV}
      transform={transform}
      fill="none"
      stroke={plum}
      strokeWidth={18}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}
