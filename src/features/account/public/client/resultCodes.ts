/**
 * Lists the codes and texts with which answers of the account back office are compared. The values
 * must equal what arrives, type included; the names serve only this code.
 */
export enum ResultCode {
  notAuthorized = 403,
  accountAlreadyExists = 1,
  inputNotValid = 1067,
  noCardProductIdOrContractGiven = 1085,
  accountNotFound = 2012,
  accountUnknown = 1012,
  noProductsFound = 5,
  ActiveProductsLinked = 4000,
}

export enum ActionResult {
  failed = 'Failed',
  success = 'Succeeded',
}

/** The back office's own words, matched letter for letter. */
export enum ErrorDescription {
  failedSavingAccount = 'Opslaan Account niet gelukt',
  failedSavingAddress = 'Opslaan adres van account niet gelukt',
  noValidOVChipCard = 'Geen geldig OV-chipkaartnummer',
  alreadyEntered = 'OV-chipkaartnummer is al toegevoegd',
}
