export const cityAutoComplete = 'address-level2';
