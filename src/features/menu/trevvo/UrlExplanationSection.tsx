/*
 * Fetches the address of the user's dashboard and shows it as selectable text with a button to
 * copy it. An alert tells how the copying went.
 */
import { View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { copyText } from '@/platform/clipboard/copyText';
import { usePrerequisites } from '../public/trevvo/usePrerequisites';
import { useUserDashboardUrlQuery } from './dashboardLoginQueries';

export function UrlExplanationSection() {
  // Without an active sign-in the query is disabled and stays idle. isLoading is false then, so no
  // spinner turns for a request that was never sent.
  const { data: url, isLoading, isSuccess } = useUserDashboardUrlQuery(usePrerequisites().hasActiveSignIn);
  const texts = i18n.voveVuda.dashboardLogin.urlExplanation;

  // The address is a parameter because url is known to be defined just inside the isSuccess
  // branch, where the button passes it.
  async function copy(address: string) {
    if (await copyText(address)) showAlert(texts.alert.title, texts.alert.message);
    else showAlert(i18n.voveVuda.dashboardLogin.error.message);
  }

  return (
    <>
      <Text>{texts.message}</Text>
      {isLoading && <Spinner />}
      {isSuccess && (
        <View style={[flexStyles.row, flexStyles.wrap, flexStyles.alignCenter, flexStyles.gap12]}>
          <Text variant="link" selectable style={flexStyles.shrink1}>
            {url}
          </Text>
          <TextButton variant="primary" size="small" text={texts.button} onPress={() => copy(url)} />
        </View>
      )}
    </>
  );
}
