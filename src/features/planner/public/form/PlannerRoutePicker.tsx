/*
 * Draws the route part of the planner form: a row for the start, one for the via place if there is
 * one, and one for the destination, with a swap button beside them. The places are read from the
 * planner context and nothing is kept here. A press on a row goes through `pick`, which opens the
 * location picker and writes the chosen place back to the same context, and that renders the rows
 * anew. Clearing the via place and swapping call the planner directly.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { usePlanner } from '../planning/PlannerContext';
import { PlannerRoutePickerLocation } from './PlannerRoutePickerLocation';
import { RouteMark } from './RouteMark';
import { type RoutePlace, usePlacePicker } from './usePlacePicker';

export function PlannerRoutePicker() {
  const planner = usePlanner();
  const { locationFrom, locationVia, locationTo } = planner;
  const pick = usePlacePicker();

  return (
    <Card padding={styleConsts.spacing12} style={styles.card}>
      <View style={flexStyles.flex1}>
        <Row type="from">
          <PlannerRoutePickerLocation type="from" location={locationFrom} onPress={() => pick('from')} />
        </Row>
        {locationVia && (
          <Row type="via">
            <PlannerRoutePickerLocation type="via" location={locationVia} onPress={() => pick('via')} />
            <Pressable
              onPress={() => planner.setLocationVia(undefined)}
              hitSlop={5}
              accessibilityLabel={i18n.planner.options.clearViaLocation.accessibilityLabel}
              style={styles.removeVia}
              testID="remove-via"
            >
              <Icons.cross fill={Colors.whaleGrey} style={iconSizeStyles.normal} />
            </Pressable>
          </Row>
        )}
        <Row type="to">
          <PlannerRoutePickerLocation type="to" location={locationTo} onPress={() => pick('to')} />
        </Row>
      </View>
      <IconButton
        icon={Icons.switch}
        variant="secondary"
        size="small"
        accessibilityLabel={i18n.planner.swapDirectionsButton.accessibilityLabel}
        onPress={planner.swapToAndFrom}
        testID="swap-button"
      />
    </Card>
  );
}

/**
 * The marks stand outside `place`, so the dividing border, drawn above the via and to rows only,
 * doesn't cut through the route line. No gap is set between the rows, or the line would be broken
 * there.
 */
function Row({ type, children }: PropsWithChildren<{ type: RoutePlace }>) {
  return (
    <View style={styles.row}>
      <RouteMark type={type} />
      <View style={[styles.place, type !== 'from' && styles.divided]}>{children}</View>
    </View>
  );
}

/**
 * `removeVia` is 36 wide and high; with the hitSlop of 5 on each side the touch area becomes 46 by
 * 46.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  row: { flexDirection: 'row', gap: styleConsts.spacing4 },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  divided: { borderTopWidth: 1, borderTopColor: Colors.heavenBlue },
  removeVia: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
