import { Circle, G, Path } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import { Lumora } from '../Lumora';
import { Tram, Tree } from '../onboarding/streetParts';
import { MovingPicture, type MovingPictureProps } from './MovingPicture';
import { hovering, passingBy } from './motions';

/** Everything runs: a tram passes the mascot at its stop. */
export function SmoothRide(props: MovingPictureProps) {
  return <MovingPicture {...props} width={350} height={300} layers={layers} />;
}

const layers = [
  {
    drawing: (
      <G transform="translate(0 252)">
        <Path d="M30 0V-92h54V0M96 0v-128h62V0M236 0v-108h60V0" fill={Colors.clearBlue} />
        <Tree x={60} />
        <Tree x={300} />
      </G>
    ),
  },
  {
    drawing: (
      <G transform="translate(72 252)">
        <Tram x={0} color={Colors.bloodMoon} />
      </G>
    ),
    motion: passingBy,
  },
  {
    drawing: (
      <>
        <Path d="M14 262h322" stroke={Colors.royalBlue} strokeWidth={6} strokeLinecap="round" />
        {[50, 175, 300].map((x) => (
          <Circle key={x} cx={x} cy={262} r={9} fill={Colors.white} stroke={Colors.royalBlue} strokeWidth={5} />
        ))}
      </>
    ),
  },
  { drawing: <Lumora pose="wave" x={92} y={80} scale={1.65} />, motion: hovering },
];
