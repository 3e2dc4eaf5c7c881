import type { TextInputProps } from 'react-native';

/** The one part of an address that Android and browsers each call by another name. */
export const cityAutoComplete: TextInputProps['autoComplete'] = 'postal-address-locality';
