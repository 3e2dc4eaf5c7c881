import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { PlannerRoutes } from '@/app/navigation/routes';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v1/i18n';
import { LocationsEventPageView } from './LocationsEventPageView';
import { useEventLocationPageQueryWithFilters } from './public/eventQueries';

type Props = NativeStackScreenProps<PlannerRoutes, 'locationEventScreen'>;

export function LocationsEventScreen({ navigation, route }: Props) {
  const { data, isPending } = useEventLocationPageQueryWithFilters();
  const title = data?.locationsEventPage.title;
  useEffect(() => {
    if (title) navigation.setOptions({ title, headerTitle: title });
  }, [navigation, title]);

  if (data) return <LocationsEventPageView {...data} />;
  return (
    <Screen style={{ backgroundColor: route.params?.options?.backgroundColor ?? Colors.whaleGrey }}>
      {isPending ? (
        <Spinner color={Colors.white} style={[flexStyles.flex1, flexStyles.justifyCenter]} />
      ) : (
        <LumoraCard
          type="oeps"
          message={i18n.screens.eventLocation.couldNotLoadEventPage}
          style={lumoraStyles.cardWithMargin}
          testID="no-data-lumora"
        />
      )}
    </Screen>
  );
}
