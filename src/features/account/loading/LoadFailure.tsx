/*
 * Tells that loading failed and offers a retry, which is left to the caller through onRetry. The
 * message and the button text come from different versions of the texts, hence the two imports.
 */
import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n as i18nV1 } from '@/localisation/v1/i18n';
import { i18n } from '@/localisation/v2/i18n';

export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <LumoraCard type="oeps" message={i18nV1.generic.error} testID="load-failure">
      <TextButton variant="outline" size="small" text={i18n.general.retry} onPress={onRetry} style={styles.retry} />
    </LumoraCard>
  );
}

const styles = StyleSheet.create({
  retry: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
});
