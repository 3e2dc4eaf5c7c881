import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useLocation } from '@/app/location/LocationProvider';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { openAppSettings } from '@/platform/app-settings/openAppSettings';
import { SettingsPicture } from './SettingsPicture';

/** Explains how to let the app know the position, and closes by itself once it does. */
export function LocationPromptModal() {
  const navigation = useNavigation();
  const { status } = useLocation().geoLocation;
  const texts = i18n.modal.locationRequired;

  useEffect(() => {
    if (status === 'acquired' && navigation.canGoBack()) navigation.goBack();
  }, [status, navigation]);

  const alert = useRef<AbortController>(undefined);
  useEffect(() => () => alert.current?.abort(), []);

  async function openSettings() {
    if (await openAppSettings()) return;
    alert.current = new AbortController();
    const { title } = i18n.navigation.modals.locationRequiredPrompt;
    showAlert(title, texts.browserSettings, undefined, { signal: alert.current.signal });
  }

  return (
    <ScrollViewScreen contentContainerStyle={styles.steps}>
      <Card padding={styleConsts.spacing16}>
        <Text>{texts.description}</Text>
      </Card>
      <Step number={1} text={texts.openAppSettings}>
        <TextButton
          variant="primary"
          size="small"
          iconLeft={Icons.gear}
          text={texts.openAppSettingsButton.text}
          accessibilityLabel={texts.openAppSettingsButton.accessibilityLabel}
          isLoading={status === 'pending'}
          onPress={openSettings}
          style={styles.button}
        />
      </Step>
      <LocationSettingTutorial />
    </ScrollViewScreen>
  );
}

function LocationSettingTutorial() {
  const texts = i18n.modal.locationRequired;
  return (
    <>
      <Step number={2} text={texts.openPermissionSettings}>
        <SettingsPicture step="permissions" />
      </Step>
      <Step number={3} text={texts.openLocationSettings}>
        <SettingsPicture step="location" />
      </Step>
      <Step number={4} text={texts.setLocationSettingAndroid}>
        <SettingsPicture step="whileInUse" />
      </Step>
    </>
  );
}

function Step({ number, text, children }: { number: number; text: string; children: ReactNode }) {
  return (
    <Card padding={styleConsts.spacing16} style={styles.step}>
      <Text variant="paragraphBold">
        {number}. {text}
      </Text>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  steps: { gap: styleConsts.spacing12, padding: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  step: { gap: styleConsts.spacing12 },
  button: { alignSelf: 'flex-start' },
});
