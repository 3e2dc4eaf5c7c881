/*
 * Draws a service point as a bubble on the map, in an ordinary form that can be pressed and a
 * selected form that shows the name. Both spread the props of `bubbleOf` first and add their own,
 * so place, icon, colours and label stay alike.
 */
import { Icons } from '@/design-system/icons/Icons';
import { BubbleMarker } from '@/design-system/map/markers/BubbleMarker';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import type { MapPoi } from '../../public/pois/MapPoi';
import { servicePointColors, servicePointTitle } from '../servicePointLook';

export function ServicePointMarker({ servicePoint, onPress }: { servicePoint: MapPoi; onPress(): void }) {
  return <BubbleMarker {...bubbleOf(servicePoint)} onPress={onPress} testID="service-point-marker" />;
}

/** The selected one: with its name, above all others. */
export function CurrentServicePointMarker({ servicePoint }: { servicePoint: MapPoi }) {
  return (
    <BubbleMarker
      {...bubbleOf(servicePoint)}
      text={servicePoint.name}
      zIndex={9999}
      cluster={false}
      testID="current-service-point-marker"
    />
  );
}

/**
 * A point without a name is labelled with the title of its type.
 */
function bubbleOf(servicePoint: MapPoi) {
  const { ground, ink } = servicePointColors(servicePoint);
  return {
    coordinate: servicePoint.location,
    icon: Icons.ovChipSymbol,
    iconStyle: iconSizeStyles.extraLarge,
    bubbleColor: ground,
    contentColor: ink,
    accessibilityLabel: servicePoint.name ?? servicePointTitle(servicePoint),
  };
}
