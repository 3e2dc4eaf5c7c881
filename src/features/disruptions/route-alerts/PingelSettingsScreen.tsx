/*
 * Lays out the settings for alerts: a switch on top and, while it is on, the choices of timeslot,
 * day and line below it. The switch is drawn from the store and writes back to it, so the rest of
 * the page appears or goes once the store has changed. The leave guard runs beside this on the
 * same stored state and steps in when the traveller goes away with a choice left empty.
 */
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Card } from '@/design-system/cards/Card';
import { SwitchRow } from '@/design-system/form/SwitchRow';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { pingelStore } from '../public/route-alerts/pingelStore';
import { DayChoice } from './DayChoice';
import { DeliveryWarning } from './DeliveryWarning';
import { LineChoice, useAlertLines } from './LineChoice';
import { useLeaveGuard } from './leaveGuard';
import { TimeslotChoice } from './TimeslotChoice';

export function PingelSettingsScreen() {
  const { actions, selectors } = useService(pingelStore);
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(selectors.isEnabled);
  // Called even while alerts are off, because a hook may not depend on a condition. Only the
  // LineChoice that takes the result is left out then.
  const lines = useAlertLines();
  // Must run inside a screen, as it takes the navigation from its surroundings. It needs no
  // condition here: the guard itself looks at whether alerts are on.
  useLeaveGuard();
  const texts = i18n.screens.pingel;

  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <MenuPageHeading text={texts.subtitle} style={menuStyles.pageHeadingWithDescription} />
      <Text style={menuStyles.description}>{texts.description}</Text>
      <View style={styles.cards}>
        <Card padding={styleConsts.spacing16}>
          <SwitchRow
            label={texts.notification}
            value={isEnabled}
            onValueChange={(value) => void dispatch(actions.setEnable(value))}
            testID="notify"
          />
        </Card>
        {isEnabled && (
          <>
            <DeliveryWarning />
            <TimeslotChoice />
            <DayChoice />
          </>
        )}
      </View>
      {isEnabled && <LineChoice query={lines} />}
    </ScrollViewScreen>
  );
}

/**
 * The side padding belongs to the cards alone. LineChoice stands outside that view and gets
 * neither this padding nor the gap.
 */
const styles = StyleSheet.create({
  page: { paddingTop: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  cards: { gap: styleConsts.spacing12, paddingHorizontal: styleConsts.spacing16 },
});
