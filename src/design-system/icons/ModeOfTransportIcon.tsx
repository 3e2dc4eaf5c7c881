import { __iconData as carFront } from 'lucide-react-native/icons/car-front';
import { __iconData as circleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import type { IconComponent, IconProps } from './IconComponent';
import { lineIcon } from './lineIcon';
import { TransportTypeIcons } from './TransportTypeIcons';

/** Icons by the names that the back offices for bank cards and route alerts use, case included. */
export const modeOfTransportIcons = {
  privateMoped: TransportTypeIcons.PrivateMoped,
  privateElectricBicycle: TransportTypeIcons.PrivateElectricBicycle,
  bike: TransportTypeIcons.PrivateBicycle,
  bus: TransportTypeIcons.Bus,
  car: lineIcon(() => carFront),
  ferry: TransportTypeIcons.Ferry,
  subway: TransportTypeIcons.Metro,
  train: TransportTypeIcons.Train,
  tram: TransportTypeIcons.Tram,
  walk: TransportTypeIcons.Walk,
  elevator: TransportTypeIcons.Elevator,
  escalator: TransportTypeIcons.Escalator,
  unknown: lineIcon(() => circleQuestionMark),
  metro: TransportTypeIcons.Metro,
  publicBicycle: TransportTypeIcons.PublicBicycle,
  publicElectricBicycle: TransportTypeIcons.PublicElectricBicycle,
  publicMoped: TransportTypeIcons.PublicMoped,
} satisfies Record<string, IconComponent>;

interface ModeOfTransportIconProps extends Omit<IconProps, 'testID'> {
  mode: string | undefined;
}

export function ModeOfTransportIcon({ mode, fill, style }: ModeOfTransportIconProps) {
  const Icon =
    mode !== undefined && Object.hasOwn(modeOfTransportIcons, mode)
      ? modeOfTransportIcons[mode as keyof typeof modeOfTransportIcons]
      : modeOfTransportIcons.unknown;
  return <Icon fill={fill} style={style} />;
}
