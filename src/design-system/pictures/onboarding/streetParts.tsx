import { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import { Fonts } from '../../typography/Fonts';

/** All parts stand on the line y = 0 and grow upwards. */

interface PlaceProps {
  x: number;
}

interface HouseProps extends PlaceProps {
  width: number;
  height: number;
  color: string;
  roof: 'gable' | 'steps' | 'flat';
}

export function House({ x, width, height, color, roof }: HouseProps) {
  const columns = Math.max(Math.floor((width - 12) / 22), 1);
  const rows = Math.floor((height - 44) / 34);
  const gap = width / (columns + 1);
  const tops = {
    gable: `M0 ${-height}L${width / 2} ${-height - width * 0.55}L${width} ${-height}Z`,
    steps: `M0 ${-height}v-12h${width * 0.2}v-14h${width * 0.15}v-14h${width * 0.3}v14h${width * 0.15}v14h${width * 0.2}v12Z`,
    flat: `M-4 ${-height}v-8h${width + 8}v8Z`,
  };
  return (
    <G transform={`translate(${x} 0)`}>
      <Path d={`${tops[roof]}M0 ${-height - 1}h${width}V0H0Z`} fill={color} />
      {Array.from({ length: columns * rows }, (_, index) => (
        <Rect
          key={index}
          x={gap * ((index % columns) + 1) - 6}
          y={-height + 14 + 34 * Math.floor(index / columns)}
          width={12}
          height={18}
          rx={2}
          fill={(index * 7 + width) % 5 === 0 ? Colors.alertYellow : Colors.white}
          fillOpacity={0.85}
        />
      ))}
      <Rect x={width / 2 - 8} y={-26} width={16} height={26} rx={2} fill={Colors.squidInk} />
    </G>
  );
}

export function Tree({ x }: PlaceProps) {
  return (
    <G transform={`translate(${x} 0)`}>
      <Path d="M0 0v-36" stroke={Colors.squidInk} strokeWidth={5} />
      <Circle cx={0} cy={-52} r={24} fill={Colors.successGreen} />
      <Circle cx={9} cy={-58} r={11} fill={Colors.accessGreen} fillOpacity={0.25} />
    </G>
  );
}

export function Sign({ x, words }: PlaceProps & { words: string }) {
  const width = words.length * 11 + 24;
  return (
    <G transform={`translate(${x} 0)`}>
      <Path d="M0 0v-84" stroke={Colors.squidInk} strokeWidth={5} />
      <Rect x={-width / 2} y={-112} width={width} height={32} rx={6} fill={Colors.royalBlue} />
      <Text x={0} y={-90} textAnchor="middle" fontFamily={Fonts.bold} fontSize={18} fill={Colors.white}>
        {words}
      </Text>
    </G>
  );
}

export function Tram({ x, color }: PlaceProps & { color: string }) {
  return (
    <G transform={`translate(${x} 0)`}>
      <Path d="M84-70l14-20h24" fill="none" stroke={Colors.squidInk} strokeWidth={3} />
      <Path d="M14-70h172c12 0 20 22 20 44v18H0v-42c0-12 4-20 14-20Z" fill={color} />
      <Path
        d="M14-58h34v24H10v-14c0-6 1-10 4-10ZM58-58h34v24H58ZM102-58h34v24h-34ZM146-58h40c5 4 8 14 9 24h-49Z"
        fill={Colors.clearBlue}
      />
      <Path d="M0-22h206" stroke={Colors.white} strokeWidth={5} />
      {[34, 66, 140, 172].map((wheel) => (
        <Circle key={wheel} cx={wheel} cy={-7} r={7} fill={Colors.squidInk} />
      ))}
    </G>
  );
}

export function Clouds({ places }: { places: [x: number, y: number][] }) {
  return places.map(([x, y]) => (
    <Path key={x} d={`M${x} ${y}h82a16 16 0 0 0 2-32 26 26 0 0 0-48-8 20 20 0 0 0-36 40Z`} fill={Colors.white} />
  ));
}
