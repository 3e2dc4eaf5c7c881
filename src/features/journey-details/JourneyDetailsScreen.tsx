/*
 * Puts together the map, the bottom sheet and the options menu of a journey. The screen itself
 * holds just whether the menu is open; the button in the header opens it, and the menu gets the
 * functions to close it and to refetch the journey.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { Icons } from '@/design-system/icons/Icons';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';
import { HeaderButton } from './HeaderButton';
import { JourneyDetailsMap } from './map/JourneyDetailsMap';
import { JourneyDetailsOptionsMenu } from './options/JourneyDetailsOptionsMenu';
import { useSelectedJourneyRefresh } from './selectedJourney';
import { JourneyDetailsBottomSheet } from './sheet/JourneyDetailsBottomSheet';

/** The journey that the planner of this tab has selected, kept fresh while it is looked at. */
export function JourneyDetailsScreen() {
  const navigation = useNavigation();
  const { refetch } = useSelectedJourneyRefresh();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const closeMenu = () => setIsMenuOpen(false);

  // A layout effect sets the button before the screen is painted. The setter of a state stays the
  // same between renders, so navigation is the one dependency.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          icon={Icons.dots}
          onPress={() => setIsMenuOpen(true)}
          accessibilityLabel={i18n.planner.journey.options.button.accessibilityLabel}
        />
      ),
    });
  }, [navigation]);

  // The menu is mounted while it is open, so its own state starts afresh each time.
  return (
    <Screen>
      <JourneyDetailsMap />
      <JourneyDetailsBottomSheet />
      {isMenuOpen && <JourneyDetailsOptionsMenu onCloseMenu={closeMenu} onRefresh={refetch} />}
    </Screen>
  );
}
