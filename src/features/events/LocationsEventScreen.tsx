/*
 * Fetches an event page with its filters and shows it, or a spinner or message on a coloured
 * background until there is data. Once the page is there, its title is also set in the navigation
 * header.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { PlannerRoutes } from '@/app/navigation/routes';
import { Colors } from '@/design-system/colors/Colors';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v1/i18n';
import { LocationsEventPageView } from './LocationsEventPageView';
import { useEventLocationPageQueryWithFilters } from './public/eventQueries';

type Props = NativeStackScreenProps<PlannerRoutes, 'locationEventScreen'>;

export function LocationsEventScreen({ navigation, route }: Props) {
  const query = useEventLocationPageQueryWithFilters();
  const { data } = query;
  const title = data?.locationsEventPage.title;
  useEffect(() => {
    // Runs in an effect because setting options updates the navigator, which may not happen during
    // a render. Without a title the header keeps what it had.
    if (title) navigation.setOptions({ title, headerTitle: title });
  }, [navigation, title]);

  // Used both for a failed query and for one that yields nothing, so the traveller reads the same
  // message in either case.
  const notLoaded = { message: i18n.screens.eventLocation.couldNotLoadEventPage, testID: 'no-data-lumora' };
  // Data goes before the state of the query: a page that is present stays on screen whatever else
  // the query reports. QueryView is therefore left with waiting, failure and nothing, and its
  // child draws nothing.
  if (data) return <LocationsEventPageView {...data} />;
  return (
    <Screen style={{ backgroundColor: route.params?.options?.backgroundColor ?? Colors.whaleGrey }}>
      <QueryView
        query={query}
        waiting={<Spinner color={Colors.white} style={[flexStyles.flex1, flexStyles.justifyCenter]} />}
        failure={notLoaded}
        nothing={notLoaded}
        style={lumoraStyles.cardWithMargin}
      >
        {() => null}
      </QueryView>
    </Screen>
  );
}
