import { i18n as i18nV1 } from '@/localisation/v1/i18n';
import { i18n } from '@/localisation/v2/i18n';
import { LumoraButton } from './LumoraButton';
import { LumoraCard } from './LumoraCard';

export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <LumoraCard type="oeps" message={i18nV1.generic.error} testID="load-failure">
      <LumoraButton variant="outline" text={i18n.general.retry} onPress={onRetry} />
    </LumoraCard>
  );
}
