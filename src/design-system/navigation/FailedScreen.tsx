import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { TextButton } from '../buttons/TextButton';
import { LumoraCard } from '../cards/LumoraCard';
import { Screen } from '../screens/Screen';
import { lumoraStyles } from '../style/placeStyles';
import { styleConsts } from '../style/styleConsts';

/** Stands in for a screen that can't be drawn. That screen may have held its own way back, so this one has one too. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const route = useRoute();
  const isFirstOfStack = navigation.getState()?.routes[0]?.key === route.key;
  const { message, secondaryMessage } = i18n.errorMessage.default;
  return (
    <Screen useSafeInset>
      <LumoraCard type="oeps" message={message} secondaryMessage={secondaryMessage} style={lumoraStyles.cardWithMargin}>
        <TextButton
          variant="primary"
          text={isFirstOfStack ? i18n.general.retry : i18n.general.back}
          onPress={isFirstOfStack ? onRetry : () => navigation.goBack()}
          style={styles.button}
        />
      </LumoraCard>
    </Screen>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: styleConsts.spacing16 },
});
