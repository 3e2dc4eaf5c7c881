import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Colors } from '../colors/Colors';

export type LumoraPose = 'wave' | 'point' | 'hold' | 'startled';

interface LumoraProps {
  pose?: LumoraPose;
  /** Where the figure's box of 100 by 110 stands in the picture. */
  x?: number;
  y?: number;
  scale?: number;
}

const arms: Record<LumoraPose, { left: string; right: string }> = {
  wave: { left: 'M23 70C17 74 14 78 13 84', right: 'M77 68C86 63 89 56 91 47' },
  point: { left: 'M23 70C17 74 14 78 13 84', right: 'M77 68C86 65 91 58 96 51' },
  hold: { left: 'M23 68C17 73 17 80 24 83', right: 'M77 68C84 72 87 70 92 67' },
  startled: { left: 'M24 79C11 77 10 64 24 63', right: 'M76 79C89 77 90 64 76 63' },
};

/** The app's mascot, a firefly that lights the way. Its lamps go out when something went wrong. */
export function Lumora({ pose = 'wave', x = 0, y = 0, scale = 1 }: LumoraProps) {
  const isStartled = pose === 'startled';
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M26 58C8 34-6 44 2 58c5 9 16 10 24 8Z" fill={Colors.heavenBlue} />
      <Path d="M74 58C92 34 106 44 98 58c-5 9-16 10-24 8Z" fill={Colors.heavenBlue} />
      <Antennae isLit={!isStartled} />
      <Ellipse cx={40} cy={101} rx={9} ry={5} fill={Colors.bloodMoon} />
      <Ellipse cx={60} cy={101} rx={9} ry={5} fill={Colors.bloodMoon} />
      <Path d="M50 28c21 0 31 16 31 37 0 22-13 36-31 36S19 87 19 65c0-21 10-37 31-37Z" fill={Colors.brandBlue} />
      <Ellipse cx={50} cy={85} rx={19} ry={12.5} fill={Colors.alertYellow} />
      <Path d="M35 82h30M36 89h28" stroke={Colors.attentionOrange} strokeWidth={2.5} strokeLinecap="round" />
      <Face isStartled={isStartled} />
      <Path
        d={`${arms[pose].left}${arms[pose].right}`}
        fill="none"
        stroke={Colors.deepOcean}
        strokeWidth={7}
        strokeLinecap="round"
      />
    </G>
  );
}

function Antennae({ isLit }: { isLit: boolean }) {
  const line = isLit ? 'M42 32C41 22 37 17 32 14M58 32c1-10 5-15 10-18' : 'M42 32c-1-9-8-12-15-8M58 32c1-9 8-12 15-8';
  const lamps = isLit
    ? [
        { x: 31, y: 12 },
        { x: 69, y: 12 },
      ]
    : [
        { x: 25, y: 27 },
        { x: 75, y: 27 },
      ];
  return (
    <>
      {isLit &&
        lamps.map(({ x, y }) => <Circle key={x} cx={x} cy={y} r={10} fill={Colors.alertYellow} opacity={0.35} />)}
      <Path d={line} fill="none" stroke={Colors.squidInk} strokeWidth={3} strokeLinecap="round" />
      {lamps.map(({ x, y }) => (
        <Circle key={x} cx={x} cy={y} r={5.5} fill={isLit ? Colors.alertYellow : Colors.dolphinGrey} />
      ))}
    </>
  );
}

function Face({ isStartled }: { isStartled: boolean }) {
  const pupil = isStartled ? 3.2 : 5;
  return (
    <>
      {[39, 61].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={52} r={9.5} fill={Colors.white} />
          <Circle cx={x + (isStartled ? 0 : 1)} cy={52.5} r={pupil} fill={Colors.squidInk} />
          {!isStartled && <Circle cx={x + 3} cy={50.5} r={1.7} fill={Colors.white} />}
        </G>
      ))}
      <Ellipse cx={29} cy={64} rx={4} ry={2.5} fill={Colors.bloodOrange} />
      <Ellipse cx={71} cy={64} rx={4} ry={2.5} fill={Colors.bloodOrange} />
      {isStartled ? (
        <>
          <Path d="M31 40.5 40 38M69 40.5 60 38" stroke={Colors.squidInk} strokeWidth={2.5} strokeLinecap="round" />
          <Ellipse cx={50} cy={66} rx={3.5} ry={4} fill={Colors.squidInk} />
        </>
      ) : (
        <Path d="M42 64.5c2 8 14 8 16 0Z" fill={Colors.squidInk} stroke={Colors.squidInk} strokeLinejoin="round" />
      )}
    </>
  );
}
