import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';

export function NoLocationLumoraCard() {
  const navigator = useAppNavigator();
  return (
    <LumoraCard type="oeps" message={i18n.errorMessage.noGeoLocation.message} testID="no-location-lumora-card">
      <TextButton
        variant="primary"
        size="small"
        text={i18n.generalButton.openLocationSettings.text}
        onPress={() => navigator.showLocationRequiredPrompt()}
        style={styles.button}
        testID="location-settings-button"
      />
    </LumoraCard>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
});
