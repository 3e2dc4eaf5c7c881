/*
 * Lets the user set the type, name and colour of a bearer. The form keeps no state: it shows the
 * input it is given and hands every change back to the parent, which owns the input and does the
 * saving. The parent also decides with isComplete whether the input can be saved, and tells
 * through isSaveError that saving failed.
 */
import { View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { Dropdown } from '@/design-system/form/Dropdown';
import { FormError } from '@/design-system/form/FormError';
import { TextInput } from '@/design-system/form/TextInput';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { type BearerColor, type BearerType, bearerTypes } from '../public/bearers/Bearer';
import { getPhysicalBearerType, getReadableBearerType } from '../public/bearers/bearerTypeWords';
import { FormField, formStyles } from '../sheet/form';
import { ColorChoice } from './ColorChoice';

/**
 * The type and colour may be absent, so that a form can start before they are chosen. The name is
 * a string from the start, because it is the value of a controlled text field.
 */
export interface BearerInput {
  name: string;
  type?: BearerType;
  color?: BearerColor;
}

/**
 * An empty name counts as missing, just like an absent type or colour. As a type guard it lets the
 * caller use all three fields without further checks once it has returned true.
 */
export function isComplete(input: BearerInput): input is Required<BearerInput> {
  return Boolean(input.name && input.type && input.color);
}

interface Props {
  formInput: BearerInput;
  updateFormInput(input: BearerInput): void;
  isSaveError: boolean;
}

export function BearerSettingsForm({ formInput, updateFormInput, isSaveError }: Props) {
  const { dropdown, textfield, form } = i18n.components.emvOnboarding.saveBearer;
  const { name, type, color } = formInput;
  // Hands over the whole input with only the given fields replaced, so the parent can store it as
  // it is: a new name leaves the type and colour alone.
  const change = (fields: Partial<BearerInput>) => updateFormInput({ ...formInput, ...fields });

  const types = bearerTypes.map((value) => ({
    key: value,
    value,
    label: capitalizeFirstLetter(getReadableBearerType(value)),
  }));
  // Stays undefined until a type is chosen, and the name field then has no placeholder. After that
  // the example follows the chosen type.
  const exampleName =
    type &&
    formatString(textfield.name.placeholder, { bearerType: capitalizeFirstLetter(getPhysicalBearerType(type)) });

  return (
    <View style={formStyles.panel}>
      <FormField label={dropdown.type.title}>
        <Dropdown
          items={types}
          selectedValue={type}
          placeholder={dropdown.type.placeholder}
          onChange={({ value }) => change({ type: value as BearerType })}
        />
      </FormField>
      <FormField label={textfield.name.title}>
        <TextInput
          textInputProps={{
            value: name,
            onChangeText: (text) => change({ name: text }),
            maxLength: 50,
            placeholder: exampleName,
            accessibilityLabel: textfield.name.title,
          }}
        />
      </FormField>
      <ColorChoice chosen={color} onChoose={(chosen) => change({ color: chosen })} />
      {isSaveError && <FormError>{form.warning.save.unkown}</FormError>}
    </View>
  );
}
