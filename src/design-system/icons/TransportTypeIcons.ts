import { __iconData as busFront } from 'lucide-react-native/icons/bus-front';
import { __iconData as carTaxiFront } from 'lucide-react-native/icons/car-taxi-front';
import { __iconData as personCycling } from 'lucide-react-native/icons/person-cycling';
import { __iconData as ship } from 'lucide-react-native/icons/ship';
import { __iconData as trainFront } from 'lucide-react-native/icons/train-front';
import { __iconData as trainFrontTunnel } from 'lucide-react-native/icons/train-front-tunnel';
import { __iconData as tramFront } from 'lucide-react-native/icons/tram-front';
import type { TransportType } from '@/app/travel-information/transportType';
import type { IconComponent } from './IconComponent';
import { Icons } from './Icons';
import { lineIcon } from './lineIcon';
import * as drawings from './ownDrawings';

const taxi = lineIcon(() => carTaxiFront);

export const TransportTypeIcons = {
  Metro: lineIcon(() => trainFrontTunnel),
  Tram: lineIcon(() => tramFront),
  Bus: lineIcon(() => busFront),
  Train: lineIcon(() => trainFront),
  Ferry: lineIcon(() => ship),
  Escalator: Icons.escalator,
  Elevator: Icons.elevator,
  Walk: Icons.walkingPerson,
  PrivateBicycle: lineIcon(() => personCycling),
  PrivateElectricBicycle: lineIcon(() => drawings.privateElectricBicycle),
  PrivateMoped: lineIcon(() => drawings.privateMoped),
  PublicBicycle: lineIcon(() => drawings.publicBicycle),
  PublicElectricBicycle: lineIcon(() => drawings.publicElectricBicycle),
  PublicMoped: lineIcon(() => drawings.publicMoped),
  PublicTaxi: taxi,
  Unknown: taxi,
} satisfies Record<TransportType, IconComponent>;

/** The icon of a kind of stop or of a filter; vertical transport has none of its own here. */
export function getTransportTypeIcon(transportType: string | undefined): IconComponent {
  if (transportType === 'Escalator' || transportType === 'Elevator') return TransportTypeIcons.Unknown;
  return findTransportTypeIcon(transportType);
}

export function findTransportTypeIcon(transportType: string | undefined): IconComponent {
  return transportType !== undefined && Object.hasOwn(TransportTypeIcons, transportType)
    ? TransportTypeIcons[transportType as TransportType]
    : TransportTypeIcons.Unknown;
}
