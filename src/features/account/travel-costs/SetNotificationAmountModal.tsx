/*
 * Asks for a new monthly amount in a modal. The typed text is the one piece of state: its validity
 * is worked out on every render and drives the warning, the confirm button and submit. Nothing is
 * saved here, as confirm hands the number to the caller, who also closes the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { currencyInputToNumber, isValidCurrencyInput } from '@/app/formatting/money';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { TextField } from '@/design-system/form/TextField';
import { Icons } from '@/design-system/icons/Icons';
import { Modal } from '@/design-system/modals/Modal';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import type { TravelCostNotification } from '../public/records/notification';
import { accountStyles } from '../views/accountStyles';
import { ErrorText } from '../views/ErrorText';

/**
 * The caller owns the visibility: cancel and confirm are requests, and the modal stays open until
 * the caller hides or unmounts it.
 */
interface Props {
  notification: TravelCostNotification;
  visible: boolean;
  /** In euros, rounded to cents. */
  confirm: (amount: number) => void;
  cancel: () => void;
}

export function SetNotificationAmountModal({ notification, visible, confirm, cancel }: Props) {
  // Read from the notification on mounting only. A later change of the notification doesn't
  // overwrite what is being typed.
  const [text, setText] = useState(String(notification.notificationAmount));
  const isValid = isValidCurrencyInput(text);
  // An emptied field gets no warning, since the customer is probably about to type. Text such as
  // 'abc' does get one.
  const showsWarning = text !== '' && !isValid;
  // Checks validity again because the keyboard's submit key comes here too, and the disabled state
  // of the button doesn't stop that.
  const submit = () => isValid && confirm(currencyInputToNumber(text));
  const texts = i18n.screens.mijnVeluno.travelCostNotifications;

  return (
    <Modal
      isVisible={visible}
      onBackdropPress={cancel}
      accessibilityLabel={texts.modalTitle}
      testID="notification-amount-modal"
    >
      <Card style={accountStyles.card}>
        <Text variant="heading5" align="center" accessibilityRole="header">
          {texts.modalTitle}
        </Text>
        <TextField
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          icon={Icons.coins}
          iconPosition="left"
          placeholder="100,00"
          accessibilityLabel={texts.amountPerMonth}
          keyboardType="numeric"
          maxLength={20}
          autoFocus
          selectTextOnFocus
          style={[styles.field, showsWarning && styles.invalid]}
          testID="input-amount"
        />
        <View style={styles.warning}>
          {showsWarning && (
            <ErrorText align="center" testID="warning-text">
              {texts.incorrectAmountWarning}
            </ErrorText>
          )}
        </View>
        <View style={accountStyles.columns}>
          <TextButton
            variant="outline"
            text={texts.cancelButton}
            onPress={cancel}
            style={flexStyles.grow1}
            testID="cancel-button"
          />
          <TextButton
            variant="secondary"
            text={texts.confirmButton}
            disabled={!isValid}
            onPress={submit}
            style={flexStyles.grow1}
            testID="confirm-button"
          />
        </View>
      </Card>
    </Modal>
  );
}

/**
 * The minHeight in warning holds a line free under the field, so the buttons don't jump when the
 * warning comes and goes.
 */
const styles = StyleSheet.create({
  field: { width: 200, alignSelf: 'center' },
  invalid: { borderColor: Colors.warningRed },
  warning: { minHeight: styleConsts.lineHeight20 },
});
