/*
 * Draws a card with a toggle for each transport type, where "on" means not excluded. The card
 * keeps no state: a press sends a new list of excluded types to onUpdate, and the toggles change
 * once the caller passes that list back in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TransportType } from '@/app/travel-information/transportType';
import { ToggleButton } from '@/design-system/buttons/ToggleButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { findTransportTypeIcon } from '@/design-system/icons/TransportTypeIcons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { getTransportTypeString } from '@/features/planner/public/transport/transportTypes';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

/**
 * Type is the caller's own set of transport types, so onUpdate hands back that narrower set and
 * not every transport type.
 */
interface TransportTypeFilterCardProps<Type> {
  title?: string;
  transportTypes: readonly Type[];
  /**
   * Isn't changed by the card; each press makes a new array. With Bus excluded, switching Tram off
   * gives Bus, Tram, and switching Bus on again then gives Tram.
   */
  excludedTransportTypes: readonly Type[];
  /** Gets the excluded types, in the order in which they were switched off. */
  onUpdate: (excluded: Type[]) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function TransportTypeFilterCard<Type extends TransportType>(props: TransportTypeFilterCardProps<Type>) {
  const { title, transportTypes, excludedTransportTypes: excluded, onUpdate, contentContainerStyle } = props;
  // Each type adds a quarter of the width: two toggles share 50%, four fill 100%. Five would come
  // to 125%, so the width is capped at 100% and the row wraps.
  return (
    <Card backgroundColor={Colors.clearBlue} style={[flexStyles.gap8, contentContainerStyle]}>
      {title ? <Text variant="paragraphBold">{title}</Text> : null}
      <View style={[styles.toggles, { width: `${Math.min(transportTypes.length * 25, 100)}%` }]}>
        {transportTypes.map((type) => (
          <ToggleButton
            key={type}
            testID={`toggle-${type}`}
            size={deviceDimensions().isNarrowDevice ? 'large' : 'extraLarge'}
            text={getTransportTypeString(type)}
            icon={findTransportTypeIcon(type)}
            value={!excluded.includes(type)}
            onChange={(isOn) => onUpdate(isOn ? excluded.filter((other) => other !== type) : [...excluded, type])}
          />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  toggles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: styleConsts.spacing8 },
});
