/*
 * Translates the customer's personal data between the back office's field names and the app's own.
 * Reading and writing are not mirror images: what is read arrives as UserDTO inside the login
 * information, and what is sent is an AccountDTO, with other fields. A user who is read and sent
 * back unchanged therefore loses initials and IBAN on the way out.
 */
import { getStringOrUndefined } from '@/app/formatting/texts';

export interface UserDTO {
  FirstName?: string;
  Surname?: string;
  Preposition?: string;
  Initials?: string;
  PostalCode?: string;
  HouseNumber?: string;
  HouseNumberAdd?: string;
  Street?: string;
  City?: string;
  CountryCode?: string;
  Email?: string;
  IBAN?: string;
  PhoneNumber?: string;
  MobileNumber?: string;
}

export interface LoginInformationDTO {
  Person: UserDTO;
}

/** What is sent to create or change an account. */
export interface AccountDTO extends Omit<UserDTO, 'Initials' | 'IBAN'> {
  /**
   * Sent beside the inherited Surname, and filled with the same value by mapUserDomainToDTO.
   */
  LastName?: string;
  Reference?: string;
  Department?: string;
  NewEmail?: string;
}

export interface MijnVelunoUser {
  firstName?: string;
  lastName?: string;
  preposition?: string;
  initials?: string;
  zipCode?: string;
  houseNumber?: string;
  houseNumberAddition?: string;
  street?: string;
  city?: string;
  countryCode?: string;
  email?: string;
  iban?: string;
  phoneNumber?: string;
  mobileNumber?: string;
  /**
   * This field and the two below are not filled by mapUserDTOToDomain. They reach the back office
   * only when the caller adds them to the user.
   */
  reference?: string;
  department?: string;
  newEmail?: string;
}

/**
 * The country code alone is passed on as it came, so an empty one stays an empty string here;
 * mapUserDomainToDTO turns it into "NL" when the user is sent.
 */
export function mapUserDTOToDomain(user: UserDTO): MijnVelunoUser {
  return {
    firstName: getStringOrUndefined(user.FirstName),
    lastName: getStringOrUndefined(user.Surname),
    preposition: getStringOrUndefined(user.Preposition),
    initials: getStringOrUndefined(user.Initials),
    zipCode: getStringOrUndefined(user.PostalCode),
    houseNumber: getStringOrUndefined(user.HouseNumber),
    houseNumberAddition: getStringOrUndefined(user.HouseNumberAdd),
    street: getStringOrUndefined(user.Street),
    city: getStringOrUndefined(user.City),
    countryCode: user.CountryCode,
    email: getStringOrUndefined(user.Email),
    iban: getStringOrUndefined(user.IBAN),
    phoneNumber: getStringOrUndefined(user.PhoneNumber),
    mobileNumber: getStringOrUndefined(user.MobileNumber),
  };
}

/**
 * A field that the user lacks is sent as undefined, which JSON leaves out, except for the country,
 * where a missing or empty code becomes "NL". A new field of the user must be added here by hand,
 * since nothing is copied over automatically.
 */
export function mapUserDomainToDTO(user: MijnVelunoUser): AccountDTO {
  return {
    Email: user.email,
    FirstName: user.firstName,
    LastName: user.lastName,
    Preposition: user.preposition,
    Surname: user.lastName,
    PostalCode: user.zipCode,
    HouseNumber: user.houseNumber,
    HouseNumberAdd: user.houseNumberAddition,
    Street: user.street,
    City: user.city,
    CountryCode: user.countryCode || 'NL',
    PhoneNumber: user.phoneNumber,
    MobileNumber: user.mobileNumber,
    Reference: user.reference,
    Department: user.department,
    NewEmail: user.newEmail,
  };
}

/** What stands before the last name: "J. ", or nothing. */
export function getPrefix({ initials }: MijnVelunoUser): string {
  // Missing and empty initials both give an empty string, so the result can be put straight before
  // the last name without a check.
  return initials ? `${initials}. ` : '';
}
