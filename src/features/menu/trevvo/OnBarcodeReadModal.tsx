/*
 * Signs in with a scanned token as soon as it is mounted, and shows how that goes. The query moves
 * from pending to success or error, and each state has its own content in the same card. Success
 * leads on to the Trevvo settings, while an error leads back to the scanner.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Markdown } from '@/design-system/markdown/Markdown';
import { Modal } from '@/design-system/modals/Modal';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { useAuthenticateUserDashboardSessionQuery } from './dashboardLoginQueries';

interface Props {
  sessionToken: string;
  /**
   * Runs for the backdrop and for "try again". The parent is expected to drop the token and
   * unmount this modal, since isVisible is fixed to true here.
   */
  closeModal: () => void;
}

export function OnBarcodeReadModal({ sessionToken, closeModal }: Props) {
  // The token is not part of the query key, so a new token needs a new mount to be asked about.
  const { isPending, isSuccess, isError } = useAuthenticateUserDashboardSessionQuery(sessionToken);
  const { menu } = useAppNavigator();
  const texts = i18n.voveVuda.cameraLogin;
  return (
    <Modal isVisible onBackdropPress={closeModal} accessibilityLabel={i18n.voveVuda.headerTitle.dashboardLogin}>
      <Card padding={styleConsts.spacing16} style={flexStyles.gap12} testID="barcode-modal-card">
        {isPending && <Spinner />}
        {isSuccess && (
          <>
            <Markdown>{texts.successMessage}</Markdown>
            <TextButton
              variant="primary"
              text={texts.done}
              onPress={() => menu.voveVuda.navigateToTrevvoSettings()}
              testID="button-done"
            />
          </>
        )}
        {isError && (
          <>
            <Markdown>{texts.errorMessage}</Markdown>
            <TextButton variant="primary" text={texts.tryAgain} onPress={closeModal} testID="button-try-again" />
          </>
        )}
      </Card>
    </Modal>
  );
}
