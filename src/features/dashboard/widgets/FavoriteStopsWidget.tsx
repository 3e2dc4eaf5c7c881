/*
 * Shows the traveller's favorite stops in a widget, or a tip with a button to the departures when
 * there are none. The saved stop codes feed the query, and its result goes whole to `StopsList`.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useFavoriteStopCodes } from '@/features/departures/public/favorites/favoriteStopCodes';
import { StopsList } from '@/features/departures/public/stops/StopsList';
import { useFavoriteStopsQuery } from '@/features/departures/public/stops/stopQueries';
import { i18n } from '@/localisation/v2/i18n';
import { WidgetMessage } from '../public/WidgetMessage';
import { WidgetBase } from './WidgetBase';

export function FavoriteStopsWidget() {
  const navigator = useAppNavigator();
  const stopCodes = useFavoriteStopCodes();
  const stops = useFavoriteStopsQuery(stopCodes);
  const { title, message, secondaryMessage, buttonText } = i18n.planner.widgets.halte;
  // The choice rests on the saved codes and not on the query, so the tip doesn't appear while
  // stops are still loading or when fetching them has failed.
  return (
    <WidgetBase widgetName={title} onSettingsPress={() => navigator.navigateToFavoriteLocations(true)}>
      {stopCodes.length > 0 ? (
        <StopsList stopsResult={stops} testID="widget_favorites" />
      ) : (
        <WidgetMessage
          type="tip"
          message={message}
          secondaryMessage={secondaryMessage}
          button={{ text: buttonText, onPress: () => navigator.departures.navigateTo() }}
        />
      )}
    </WidgetBase>
  );
}
