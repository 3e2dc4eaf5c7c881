import { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import { Lumora } from '../Lumora';
import { Tram } from '../onboarding/streetParts';
import { MovingPicture, type MovingPictureProps } from './MovingPicture';
import { dayAndNight, hovering, lightingUp, searching, tapping } from './motions';

const ground = { width: 311, height: 228 };
const line = <Path d="M14 208h283" stroke={Colors.royalBlue} strokeWidth={5} strokeLinecap="round" />;

/** A bank card held to the reader. */
export function CheckingIn(props: MovingPictureProps) {
  return <MovingPicture {...props} {...ground} layers={checkingIn} />;
}

const checkingIn = [
  {
    drawing: (
      <>
        {line}
        <Path d="M244 208V130" stroke={Colors.squidInk} strokeWidth={12} />
        <Rect x={212} y={62} width={64} height={84} rx={12} fill={Colors.squidInk} />
        <Path
          d="M234 92a16 16 0 0 0 0 24M245 86a24 24 0 0 0 0 36"
          fill="none"
          stroke={Colors.white}
          strokeWidth={5}
          strokeLinecap="round"
        />
      </>
    ),
  },
  { drawing: <Circle cx={262} cy={76} r={6} fill={Colors.successGreen} />, motion: lightingUp },
  {
    drawing: (
      <>
        <Lumora pose="hold" x={24} y={64} scale={1.35} />
        <G transform="translate(154 152) rotate(-10)">
          <Rect x={-26} y={-18} width={52} height={36} rx={6} fill={Colors.ovPayPink} />
          <Rect x={-18} y={-7} width={12} height={10} rx={2} fill={Colors.alertYellow} />
        </G>
      </>
    ),
    motion: tapping,
  },
];

/** Travelled today: the journey can be found when a day has gone by. */
export function ADayGoesBy(props: MovingPictureProps) {
  return <MovingPicture {...props} {...ground} layers={aDayGoesBy} />;
}

const aDayGoesBy = [
  {
    drawing: (
      <>
        <Circle cx={155} cy={32} r={20} fill={Colors.alertYellow} />
        <Path d="M161 176a20 20 0 1 0 14 28 16 16 0 0 1-14-28Z" fill={Colors.pacificBlue} />
      </>
    ),
    motion: dayAndNight,
  },
  {
    drawing: (
      <>
        <Path d="M0 120h311v108H0Z" fill={Colors.white} />
        {line}
        <G transform="translate(84 204)">
          <Tram x={0} color={Colors.bloodMoon} />
        </G>
      </>
    ),
  },
  { drawing: <Lumora pose="wave" x={6} y={106} scale={0.92} />, motion: hovering },
];

/** The bank's list of payments, searched for the one with the journey's code. */
export function FindingThePayment(props: MovingPictureProps) {
  return <MovingPicture {...props} {...ground} layers={findingThePayment} />;
}

const findingThePayment = [
  {
    drawing: (
      <>
        {line}
        <Rect x={128} y={14} width={150} height={182} rx={12} fill={Colors.clearBlue} />
        <Path
          d="M146 40h70M146 72h86M146 104h64M146 168h80"
          stroke={Colors.dolphinGrey}
          strokeWidth={8}
          strokeLinecap="round"
        />
        <Rect x={138} y={122} width={130} height={28} rx={8} fill={Colors.alertYellow} />
        <Path d="M150 136h86" stroke={Colors.squidInk} strokeWidth={8} strokeLinecap="round" />
        <Lumora pose="point" x={8} y={88} scale={1.1} />
      </>
    ),
  },
  {
    drawing: (
      <>
        <Path d="m262 96 20 20" stroke={Colors.squidInk} strokeWidth={10} strokeLinecap="round" />
        <Circle
          cx={244}
          cy={78}
          r={24}
          fill={Colors.white}
          fillOpacity={0.4}
          stroke={Colors.squidInk}
          strokeWidth={6}
        />
      </>
    ),
    motion: searching,
  },
];
