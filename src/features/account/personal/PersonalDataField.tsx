/*
 * Draws one field of the customer's data, as a labelled fact or, in edit mode, as a text field. It
 * keeps no text itself: each change passes on a copy of the whole record with this field replaced,
 * and the new value returns through personalData.
 */
import { TextField } from '@/design-system/form/TextField';
import { i18n } from '@/localisation/v1/i18n';
import type { MijnVelunoUser } from '../public/records/user';
import { Fact } from '../views/Fact';
import { FieldEntry } from '../views/FieldEntry';
import { type FieldTraits, fieldTraits, type PersonField } from '../views/personFields';
import type { FieldInOrder } from '../views/useFieldOrder';

interface Props {
  field: PersonField;
  personalData: MijnVelunoUser;
  isEditMode: boolean;
  /** Stands for an empty value outside edit mode. */
  defaultDisplayValue?: string;
  onChange: (personalData: MijnVelunoUser) => void;
  inOrder: FieldInOrder;
}

/**
 * The later key wins over the spread, so only the first name's content type differs from the
 * shared traits.
 */
const traits: Record<PersonField, FieldTraits> = {
  ...fieldTraits,
  firstName: { ...fieldTraits.firstName, textContentType: 'name' },
};

export function PersonalDataField({
  field,
  personalData,
  isEditMode,
  defaultDisplayValue,
  onChange,
  inOrder: { ref, keys },
}: Props) {
  const { title } = i18n.screens.mijnVeluno.fields[field];
  // With || an empty string counts as missing too, so '' with a default of '-' shows the dash.
  if (!isEditMode) return <Fact label={title} value={personalData[field] || defaultDisplayValue} />;

  return (
    <FieldEntry label={title}>
      <TextField
        {...traits[field]}
        {...keys}
        ref={ref}
        value={personalData[field] ?? ''}
        onChangeText={(text) => onChange({ ...personalData, [field]: text })}
        accessibilityLabel={title}
        testID={`personal_date_field_${field}`}
      />
    </FieldEntry>
  );
}
