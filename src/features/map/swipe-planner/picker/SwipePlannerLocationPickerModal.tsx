/*
 * Wraps the picker in a modal screen and turns its answer into a store change. The route's options
 * carry the index of the slot to fill; a press sets the tile at that index and closes the modal.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Screen } from '@/design-system/screens/Screen';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { PickerView } from './PickerView';

type Props = NativeStackScreenProps<RootRoutes, 'swipePlannerLocationPickerModal'>;

/** Chooses what a slot of the board shows. */
export function SwipePlannerLocationPickerModal({ route, navigation }: Props) {
  const dispatch = useAppDispatch();
  const { actions } = useService(touchSwipeStore);

  // The dispatch starts before the modal closes but is not awaited, so goBack does not wait for
  // its result.
  function select(poi: TouchSwipePoi) {
    void dispatch(actions.setSelectedPOI({ index: route.params.options.poiIndex, poi }));
    navigation.goBack();
  }

  return (
    <Screen>
      <PickerView onSelect={select} />
    </Screen>
  );
}
