/*
 * Shows the notification of one card, with a switch to turn it on or off and a modal to change the
 * amount. Both ways of changing it build a full record from the current one and pass it to
 * updateNotificationSettings, which saves it and then tells the parent. The notification itself
 * isn't kept here, so a new amount shows once the parent hands down the new record.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { Card } from '@/design-system/cards/Card';
import { Switch } from '@/design-system/form/Switch';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { MijnVelunoService } from '../public/MijnVelunoService';
import type { TravelCostNotification } from '../public/records/notification';
import { readDecimal } from '../public/records/wireValues';
import { accountStyles } from '../views/accountStyles';
import { describeCard, formatEuros } from '../views/accountTexts';
import { Fact } from '../views/Fact';
import { TextAction } from '../views/TextAction';
import { SetNotificationAmountModal } from './SetNotificationAmountModal';

interface Props {
  notification: TravelCostNotification;
  /** After every attempt to save; with the record where it succeeded. */
  onUpdate: (saved?: TravelCostNotification) => void;
}

/** In euros: what a notification starts with when it is switched on. */
const firstAmount = 100;

export function NotificationView({ notification, onUpdate }: Props) {
  const service = useService(MijnVelunoService);
  // The record on its way to the service, or undefined when nothing is being saved. Meanwhile the
  // switch shows this record's state, and it falls back to the notification when this is cleared,
  // which undoes the switch after a failure.
  const [beingSaved, setBeingSaved] = useState<TravelCostNotification>();
  const [isEditing, setIsEditing] = useState(false);
  const isBusy = beingSaved !== undefined;
  const card = describeCard(notification.engravedCardId, notification.productDescription);
  const texts = i18n.screens.mijnVeluno.travelCostNotifications;

  // Catches a failed save itself, so the callers needn't wait for it or handle an error.
  async function updateNotificationSettings(changed: TravelCostNotification) {
    setBeingSaved(changed);
    try {
      await service.updateNotification(changed);
      onUpdate(changed);
    } catch {
      showAlert(texts.updateAlert);
      // Without a record the parent changes nothing by itself and only loads the list again.
      onUpdate();
    }
    setBeingSaved(undefined);
  }

  // Either way of switching writes the amount of 100, so one set by hand, say 250, is not kept
  // after off and on.
  function setNotificationEnabled(isEnabled: boolean) {
    updateNotificationSettings({ ...notification, notificationAmount: firstAmount, isEnabled });
  }

  // Keeps isEnabled as it was, and closes the modal before saving, so that the spinner on the card
  // is in view.
  function setNotificationAmount(notificationAmount: number) {
    setIsEditing(false);
    updateNotificationSettings({ ...notification, notificationAmount });
  }

  // The amount row follows the notification and not beingSaved, so it appears after the save. The
  // modal is mounted anew each time it opens and so starts from the current amount.
  return (
    <Card style={accountStyles.card} testID="notification-view">
      <View style={accountStyles.row}>
        <Fact label={texts.OV.chipcard} value={card} numberOfLines={2} testID="ovchipcard-header" />
        {isBusy && <Spinner />}
      </View>
      <View style={accountStyles.row}>
        <Text variant="labelBold">{texts.notification}</Text>
        <Switch
          value={(beingSaved ?? notification).isEnabled}
          onValueChange={setNotificationEnabled}
          disabled={isBusy}
          accessibilityLabel={`${texts.notification} ${card}`}
          testID="switch"
        />
      </View>
      {notification.isEnabled && (
        <View style={[accountStyles.row, flexStyles.alignEnd]} testID="notification-active-view">
          <Fact label={texts.amountPerMonth} value={formatEuros(readDecimal(notification.notificationAmount))} />
          <TextAction text={texts.edit} disabled={isBusy} onPress={() => setIsEditing(true)} />
        </View>
      )}
      {isEditing && (
        <SetNotificationAmountModal
          notification={notification}
          visible
          confirm={setNotificationAmount}
          cancel={() => setIsEditing(false)}
        />
      )}
    </Card>
  );
}
