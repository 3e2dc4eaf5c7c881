/*
 * Lets customers delete their account after a confirmation. The button opens an alert, and
 * confirming it starts a session change that deletes the account, ends the session, goes to the
 * planner and reports success, in that order. A spinner replaces the button from the question
 * until the end, so that it can't be pressed twice. A failure is logged and answered with an alert
 * that offers a call to customer service.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Log } from '@/app/log/Log';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v1/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';
import { useSessionChange } from '../loginState';
import { MijnVelunoService } from '../public/MijnVelunoService';

export function DeleteAccountComponent() {
  const service = useService(MijnVelunoService);
  const navigator = useAppNavigator();
  const [isAsking, setIsAsking] = useState(false);
  // Runs as a 'logout', so it can't overlap with one from the menu. It also makes useIsLoggedIn
  // stay true until the whole deletion has ended, although the session is cleared earlier.
  const deletion = useSessionChange('logout', deleteAccount, handleDeleteAccountFailed);
  const texts = i18n.screens.mijnVeluno.deleteAccount;

  function askToDelete() {
    // Needed on each way out of the alert, dismissal included; otherwise the spinner would stay.
    const answered = () => setIsAsking(false);
    const confirmed = () => {
      answered();
      deletion.start();
    };
    setIsAsking(true);
    showAlert(
      texts.button,
      texts.confirm,
      [
        { text: i18n.generic.cancelBtn, style: 'cancel', onPress: answered },
        { text: i18n.generic.removeBtn, style: 'destructive', onPress: confirmed },
      ],
      { onDismiss: answered },
    );
  }

  async function deleteAccount() {
    // If this rejects, nothing below it runs: no logout, no navigation and no message of success.
    await service.deleteAccount();
    Log.info('Deleted Mijn Veluno account');
    await service.logoutAfterDeletion();
    navigator.planner.navigateTo();
    showAlert(texts.successful.title, texts.successful.description);
  }

  return (
    <View style={styles.place} testID="MijnVelunoDeleteAccount">
      {isAsking || deletion.isPending ? (
        <Spinner />
      ) : (
        <TextButton
          variant="primary"
          text={texts.button}
          onPress={askToDelete}
          style={styles.button}
          testID="remove-account-button"
        />
      )}
    </View>
  );
}

function handleDeleteAccountFailed(error: Error): void {
  const { title, description } = i18n.screens.mijnVeluno.deleteAccount.failed;
  const { contactUs, closeBtn, customerServicePhoneNr } = i18n.generic;
  Log.info('Failed to delete mijn veluno account: {Reason}', error.message);
  showAlert(title, description, [
    { text: contactUs, onPress: () => openAddress(`tel:${customerServicePhoneNr}`) },
    { text: closeBtn, style: 'cancel' },
  ]);
}

/**
 * The minimum height keeps the place from shrinking below 48 when the spinner takes over from the
 * button.
 */
const styles = StyleSheet.create({
  place: { minHeight: 48, justifyContent: 'center' },
  button: { backgroundColor: Colors.warningRed, borderColor: Colors.warningRed },
});
