/*
 * Draws the buttons for choosing a way to travel. The basic button handles the looks, the
 * selection and the press; the one for shared vehicles wraps it, counts the pickup locations near
 * a coordinate and passes on whether there are any. It shows that count, or a spinner while
 * loading, as the basic button's children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getQuantityString } from '@/app/formatting/texts';
import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { FirstLastMileTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import { usePickupLocationsQuery } from '../public/facilities/useMaasLocationsQuery';

interface ButtonProps {
  transportType: FirstLastMileTransportType;
  selectedTransportType: TransportType;
  onPress(transportType: TransportType): void;
}

interface BasicButtonProps extends PropsWithChildren<ButtonProps> {
  /**
   * Counts as true when left out, so a plain button can always be pressed.
   */
  isAvailable?: boolean;
  /** Where the checkmark of the selected button stands. */
  IconRight?: IconComponent;
}

export function BasicTransportSelectionButton(props: BasicButtonProps) {
  const { transportType, selectedTransportType, onPress, isAvailable = true, IconRight, children } = props;
  const selected = transportType === selectedTransportType;
  const color = isAvailable ? Colors.squidInk : Colors.whaleGrey;
  // The checkmark takes the place of the other icon. A selected shared vehicle therefore shows no
  // chevron, and an unselected button without an icon shows nothing here.
  const Mark = selected ? Icons.checkmark : IconRight;
  // An unavailable button is disabled as well as grey, so a press does not reach onPress. It can
  // still be the selected one and then keeps its border and checkmark.
  return (
    <PressableWithOnPressedStyle
      onPress={() => onPress(transportType)}
      disabled={!isAvailable}
      onPressedColor={Colors.heavenBlue}
      accessibilityState={{ selected }}
      style={[styles.button, selected && styles.selected]}
      testID={`button-${transportType}`}
    >
      <TransportTypeIcon transportType={transportType} fill={color} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" color={color}>
          {i18n.transportType[transportType]}
        </Text>
        {children}
      </View>
      {Mark && <Mark fill={color} style={selected ? iconSizeStyles.large : iconSizeStyles.small} />}
    </PressableWithOnPressedStyle>
  );
}

/** Can be chosen only where such a vehicle stands near. */
export function MaasTransportSelectionButton({ coordinate, ...button }: ButtonProps & { coordinate?: Coordinate }) {
  const { data, isLoading } = usePickupLocationsQuery(coordinate, button.transportType);
  // Without data, be it from loading, a failure or a missing coordinate, the count is 0 and the
  // button cannot be pressed.
  const count = data?.length ?? 0;
  const isAvailable = count > 0;
  const { plurality, none } = i18n.planner.modals.firstLastMile.maasFirstMileAvailability;
  // The text waits for data, so "none" is said after an empty answer and not while the answer is
  // unknown. With 3 locations it gives the number and its plural. The chevron shows that a further
  // step follows.
  return (
    <BasicTransportSelectionButton
      {...button}
      isAvailable={isAvailable}
      IconRight={isAvailable ? Icons.chevronRight : undefined}
    >
      <View style={styles.availability}>
        {isLoading && <Spinner size="small" />}
        {data && <Text variant="label">{isAvailable ? `${count} ${getQuantityString(plurality, count)}` : none}</Text>}
      </View>
    </BasicTransportSelectionButton>
  );
}

/**
 * The transparent border is as wide as the selected one, so selecting a button does not shift its
 * content. The minimum height of the availability line keeps its room while there is neither
 * spinner nor text.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    minHeight: 56,
    paddingVertical: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing12,
    borderWidth: 1.5,
    borderColor: Colors.transparent,
    borderRadius: styleConsts.borderRadius12,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.royalBlue },
  availability: { minHeight: styleConsts.lineHeight20, alignItems: 'flex-start', justifyContent: 'center' },
});
