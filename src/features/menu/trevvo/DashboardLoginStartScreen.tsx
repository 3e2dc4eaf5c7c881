/*
 * Explains the dashboard login and leads on to the camera that scans the code. The card shows the
 * general message and then one of three endings, chosen by NextStep from the prerequisites. The
 * button below depends on the active sign-in and not on the ending shown.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { LumoraMessage } from '@/design-system/cards/LumoraMessage';
import { Markdown } from '@/design-system/markdown/Markdown';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { usePrerequisites } from '../public/trevvo/usePrerequisites';
import { UrlExplanationSection } from './UrlExplanationSection';

export function DashboardLoginStartScreen() {
  // A failed refresh does not disable the scan button by itself. With hasActiveSignIn true and an
  // error, the card shows the error and the button still works.
  const { hasActiveSignIn } = usePrerequisites();
  const { menu } = useAppNavigator();
  const texts = i18n.voveVuda.dashboardLogin;
  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <Card padding={styleConsts.spacing16} style={flexStyles.gap8}>
        <Markdown>{texts.message}</Markdown>
        <NextStep />
      </Card>
      <TextButton
        variant="primary"
        text={texts.scanButton}
        disabled={!hasActiveSignIn}
        onPress={() => menu.voveVuda.navigateToDashboardLoginCamera()}
        testID="button-navigate-to-qr-scanner"
      />
    </ScrollViewScreen>
  );
}

function NextStep() {
  const { hasErrorRefreshingPrerequisites, hasActiveSignIn } = usePrerequisites();
  const { error, notRegistered } = i18n.voveVuda.dashboardLogin;
  // The error has to be tested first, because hasActiveSignIn may still hold an earlier answer
  // then. Once that is ruled out, a sign-in brings the section with the address, and no sign-in
  // brings the text about not being registered.
  if (hasErrorRefreshingPrerequisites) {
    return <LumoraMessage type="oeps" message={error.message} secondaryMessage={error.secondaryMessage} />;
  }
  return hasActiveSignIn ? <UrlExplanationSection /> : <Text>{notRegistered}</Text>;
}

const styles = StyleSheet.create({
  page: { gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
});
