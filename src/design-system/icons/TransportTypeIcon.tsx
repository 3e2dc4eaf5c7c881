import { BoxCenteredIcon } from './BoxCenteredIcon';
import type { IconProps } from './IconComponent';
import { findTransportTypeIcon } from './TransportTypeIcons';

export interface TransportTypeIconProps extends Omit<IconProps, 'testID'> {
  /** A transport type; one that has no drawing shows that of `Unknown`. */
  transportType: string;
}

export function TransportTypeIcon({ transportType, fill, style }: TransportTypeIconProps) {
  return (
    <BoxCenteredIcon
      icon={findTransportTypeIcon(transportType)}
      fill={fill}
      style={style}
      testID={`transport-type-icon-${transportType}`}
    />
  );
}
