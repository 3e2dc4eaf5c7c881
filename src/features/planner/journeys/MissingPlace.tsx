import { LumoraButton } from '@/design-system/cards/LumoraButton';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { usePlacePicker } from '../public/form/usePlacePicker';

/** Asks for the place without which there is nothing to search. */
export function MissingPlace({ type }: { type: 'from' | 'to' }) {
  const pick = usePlacePicker();
  return (
    <LumoraCard
      type="tip"
      message={i18n.planner.routePickerLocation.missing[type]}
      style={lumoraStyles.cardWithMargin}
      testID="missing-place"
    >
      <LumoraButton
        variant="primary"
        text={i18n.planner.modals.locationPicker.searchField[type].placeholder}
        onPress={() => pick(type)}
      />
    </LumoraCard>
  );
}
