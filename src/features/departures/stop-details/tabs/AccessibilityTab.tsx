import { LumoraMessage } from '@/design-system/cards/LumoraMessage';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v2/i18n';
import { QuayAccessibilityDetails } from '../../stopwise/QuayAccessibilityDetails';
import { QuaysList } from '../../stopwise/QuaysList';
import { useStopDetails } from '../StopDetailsContext';

export function AccessibilityTab() {
  const { details, quays, activeQuay, setActiveQuayId } = useStopDetails();
  const texts = i18n.stopwise.quayAccessibility;
  const isOnlyForTrains = details.data?.stop.stopCategories.every((category) => category === 'Train');

  if (quays.isPending) return <Spinner />;
  if (quays.isError) return <LumoraMessage type="oeps" message={texts.noQuaysError} testID="quays-error-lumora" />;
  if (quays.data.length === 0) {
    return isOnlyForTrains ? (
      <LumoraMessage type="oeps" message={texts.trainsError} testID="trains-lumora" />
    ) : (
      <LumoraMessage type="oeps" message={texts.noQuaysFound} testID="no-quays-lumora" />
    );
  }
  return activeQuay ? (
    <QuayAccessibilityDetails activeQuay={activeQuay} quays={quays.data} setActiveQuayId={setActiveQuayId} />
  ) : (
    <QuaysList quays={quays.data} setActiveQuayId={setActiveQuayId} />
  );
}
