/*
 * Names the fields of a person's details and gives the text input of each its length limit,
 * keyboard and autofill hints. The two lists of names are joined, the type of a field is derived
 * from the joined list, and the record of traits is keyed by that type. A name that is added to a
 * list therefore doesn't compile until it has traits.
 */
import type { TextInputProps } from 'react-native';
import { cityAutoComplete } from '@/platform/autofill/cityAutoComplete';

export const nameFields = ['firstName', 'preposition', 'lastName', 'phoneNumber', 'mobileNumber'] as const;
export const addressFields = ['street', 'houseNumber', 'houseNumberAddition', 'city', 'zipCode'] as const;
export const personFields = [...nameFields, ...addressFields];

/**
 * The union of the literal names; without "as const" on the lists it would widen to string and the
 * record would accept any key.
 */
export type PersonField = (typeof personFields)[number];

export type FieldTraits = Pick<
  TextInputProps,
  'maxLength' | 'autoComplete' | 'textContentType' | 'keyboardType' | 'autoCapitalize'
>;

const text = { keyboardType: 'ascii-capable' } as const;
/**
 * Both phone numbers use this same object, so a change here reaches the two of them.
 */
const phone = {
  maxLength: 20,
  autoComplete: 'tel',
  textContentType: 'telephoneNumber',
  keyboardType: 'phone-pad',
} as const;

/** The autofill kinds go by the names that browsers know too; React Native turns them into Android's. */
export const fieldTraits: Record<PersonField, FieldTraits> = {
  firstName: { ...text, maxLength: 40, autoComplete: 'given-name', textContentType: 'givenName' },
  preposition: {
    ...text,
    maxLength: 40,
    autoComplete: 'honorific-prefix',
    textContentType: 'namePrefix',
    autoCapitalize: 'none',
  },
  lastName: { ...text, maxLength: 40, autoComplete: 'family-name', textContentType: 'familyName' },
  phoneNumber: phone,
  mobileNumber: phone,
  street: { ...text, maxLength: 60, autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  houseNumber: { maxLength: 10, keyboardType: 'number-pad' },
  houseNumberAddition: { ...text, maxLength: 10 },
  city: { ...text, maxLength: 60, autoComplete: cityAutoComplete, textContentType: 'addressCity' },
  zipCode: { ...text, maxLength: 10, autoComplete: 'postal-code', textContentType: 'postalCode' },
};
