import { StyleSheet } from 'react-native';
import { i18n as i18nV1 } from '@/localisation/v1/i18n';
import { i18n } from '@/localisation/v2/i18n';
import { TextButton } from '../buttons/TextButton';
import { styleConsts } from '../style/styleConsts';
import { LumoraCard } from './LumoraCard';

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
