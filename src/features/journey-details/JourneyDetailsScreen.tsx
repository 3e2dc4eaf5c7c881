import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Colors } from '@/design-system/colors/Colors';
import { Screen } from '@/design-system/screens/Screen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { JourneyDetailsMap } from './map/JourneyDetailsMap';
import { JourneyDetailsBottomSheet } from './sheet/JourneyDetailsBottomSheet';
import { useFreshJourney } from './useFreshJourney';

/** The journey that the planner of this tab has selected, kept fresh while it is looked at. */
export function JourneyDetailsScreen() {
  const navigation = useNavigation();
  const { isFetching } = useFreshJourney();

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => isFetching && <Spinner color={Colors.white} /> });
  }, [navigation, isFetching]);

  return (
    <Screen>
      <JourneyDetailsMap />
      <JourneyDetailsBottomSheet />
    </Screen>
  );
}
