/*
 * Shows one of two rows, depending on whether the store already holds this journey. The first
 * saves it, using the places in the planner for its ends; the second closes the menu and opens the
 * saved advices. Saving does not close the menu: the store changes, the selector sees it, and the
 * row turns into the second one.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import type { Journey } from '@/app/travel-information/journey';
import { Icons } from '@/design-system/icons/Icons';
import { Text } from '@/design-system/typography/Text';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isMaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import { travelAdvicesStore } from '../public/advices/travelAdvicesStore';
import { OptionPressable } from './OptionPressable';
import { toTravelAdvice } from './toTravelAdvice';

/** Saves the journey, and then leads to where it is kept. */
export function SaveOption({ journey, onCloseMenu }: { journey: Journey; onCloseMenu(): void }) {
  const { locationFrom, locationTo } = usePlanner();
  const { actions, selectors } = useService(travelAdvicesStore);
  // Looked up by journey id, so the same journey opened again is also recognised as saved.
  const isSaved = useAppSelector(selectors.getByJourneyId(journey.journeyId)) !== undefined;
  const dispatch = useAppDispatch();
  const navigator = useAppNavigator();

  function addJourneyToTravelAdvices() {
    const advice = toTravelAdvice(journey, locationFrom, locationTo);
    // There is no advice when the journey lacks a time or one of its ends has no place; nothing is
    // dispatched then.
    if (advice) dispatch(actions.addTravelAdvices(advice));
  }

  // The menu is a modal, so it is closed before the navigation.
  function openSavedAdvices() {
    onCloseMenu();
    navigator.menu.navigateToTravelAdvices();
  }

  const { guide, screenLocation, includesMaas } = i18n.planner.journey.options;
  // Tested before the shared vehicles, so a saved journey keeps its way to the list. The whole row
  // takes the press; the link text inside only looks the part.
  if (isSaved) {
    return (
      <OptionPressable id="saved" icon={Icons.checkmark} onPress={openSavedAdvices} testID="navigate-to-travel-advices">
        <Text variant="label">
          {guide}
          <Text variant="link">{screenLocation}</Text>
        </Text>
      </OptionPressable>
    );
  }
  // One leg with a shared vehicle is enough to make the whole journey unsavable.
  const hasSharedVehicle = journey.legs.some(({ modalityModel }) => isMaasTransportType(modalityModel.transportType));
  return (
    <OptionPressable
      id="save"
      icon={Icons.heart}
      onPress={addJourneyToTravelAdvices}
      whyNot={hasSharedVehicle ? includesMaas : undefined}
    />
  );
}
