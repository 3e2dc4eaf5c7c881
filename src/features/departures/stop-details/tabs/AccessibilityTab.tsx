/*
 * Shows the quays of the stop in the sheet: a list, or the details of one quay once it is chosen.
 * The choice is shared with the map, so a press on a marker there opens the details here.
 */
import { LumoraMessage } from '@/design-system/cards/LumoraMessage';
import { QueryView } from '@/design-system/query-view/QueryView';
import { i18n } from '@/localisation/v2/i18n';
import { QuayAccessibilityDetails } from '../../stopwise/QuayAccessibilityDetails';
import { QuaysList } from '../../stopwise/QuaysList';
import { useStopDetails } from '../StopDetailsContext';

export function AccessibilityTab() {
  const { details, quays, activeQuay, setActiveQuayId } = useStopDetails();
  const texts = i18n.stopwise.quayAccessibility;
  // Undefined until the details are loaded, which picks the general message.
  const isOnlyForTrains = details.data?.stop.stopCategories.every((category) => category === 'Train');

  // Shown only when the query finds no quays; a failed query has its own text.
  const noQuays = isOnlyForTrains
    ? { message: texts.trainsError, testID: 'trains-lumora' }
    : { message: texts.noQuaysFound, testID: 'no-quays-lumora' };

  return (
    <QueryView
      query={quays}
      failure={{ message: texts.noQuaysError, testID: 'quays-error-lumora' }}
      nothing={<LumoraMessage type="oeps" {...noQuays} />}
    >
      {(found) =>
        activeQuay ? (
          <QuayAccessibilityDetails activeQuay={activeQuay} quays={found} setActiveQuayId={setActiveQuayId} />
        ) : (
          <QuaysList quays={found} setActiveQuayId={setActiveQuayId} />
        )
      }
    </QueryView>
  );
}
