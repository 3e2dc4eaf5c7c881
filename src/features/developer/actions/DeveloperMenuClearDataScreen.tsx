import { onboardingStore } from '@/app/onboarding/onboardingStore';
import { oneOffStore } from '@/app/onboarding/oneOffStore';
import { useService } from '@/app/registry/useService';
import { Persistor } from '@/app/store/persistence/Persistor';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { emvStore } from '@/features/bank-card/public/bearers/emvStore';
import { touchSwipeStore } from '@/features/map/public/swipe-planner/touchSwipeStore';
import { DeveloperPage } from '../DeveloperPage';
import { ActionRow } from './ActionRow';
import { clearTickets, destroyAllLocalData } from './clearStoredData';

export function DeveloperMenuClearDataScreen() {
  const dispatch = useAppDispatch();
  const persistor = useService(Persistor);
  const { resetHasOnboarded } = useService(onboardingStore).actions;
  const { clearStore } = useService(emvStore).actions;
  const { resetAllTriggers } = useService(oneOffStore).actions;
  const { resetHadSwipeDemo } = useService(touchSwipeStore).actions;

  return (
    <DeveloperPage heading="Clear store data">
      <MenuButton
        label="Destroy all local data"
        iconLeft={Icons.trashcan}
        onPress={() => destroyAllLocalData(persistor)}
      />
      {/* The onboarding takes the place of the tabs as soon as it is due. */}
      <MenuButton
        label="Restart onboarding"
        iconLeft={Icons.walkingPerson}
        onPress={() => dispatch(resetHasOnboarded())}
      />
      <MenuButton
        label="Clear async and secure ticket storages"
        iconLeft={Icons.barcodeTicket}
        onPress={() => clearTickets(persistor)}
      />
      <ActionRow label="Clear EMV store" iconLeft={Icons.ovpayCard} onPress={() => dispatch(clearStore())} />
      <ActionRow
        label="Restart One-Time Animations"
        iconLeft={Icons.image}
        onPress={() => dispatch(resetAllTriggers())}
      />
      <ActionRow
        label="Restart TouchPlanner demo"
        iconLeft={Icons.travelRoute}
        onPress={() => dispatch(resetHadSwipeDemo())}
      />
    </DeveloperPage>
  );
}
