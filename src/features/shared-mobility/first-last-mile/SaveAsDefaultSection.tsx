/*
 * Offers a checkbox for saving the choice as default, or says why that cannot be done.
 */
import { WarningCard } from '@/design-system/cards/WarningCard';
import { CheckBoxRow } from '@/design-system/form/CheckBoxRow';
import { i18n } from '@/localisation/v2/i18n';

interface Props {
  showCheckBox: boolean;
  /**
   * Held by the parent, so the tick outlasts the time in which the warning takes the checkbox's
   * place.
   */
  saveAsDefault: boolean;
  onValueChange(saveAsDefault: boolean): void;
}

export function SaveAsDefaultSection({ showCheckBox, saveAsDefault, onValueChange }: Props) {
  const texts = i18n.planner.modals.firstLastMile;
  if (!showCheckBox) return <WarningCard text={texts.defaultSavingNotForPublicTransports} />;
  return (
    <CheckBoxRow
      text={texts.saveFirstLastMileAsDefault}
      value={saveAsDefault}
      onValueChange={onValueChange}
      testID="save-as-default"
    />
  );
}
