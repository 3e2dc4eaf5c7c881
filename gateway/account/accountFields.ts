import type { AccountDTO, UserDTO } from '@/features/account/public/records/user';
import { record, shortText } from '../schema';

export const nameFields = ['FirstName', 'Preposition', 'Surname', 'PhoneNumber', 'MobileNumber'] as const;
export const addressFields = ['Street', 'HouseNumber', 'HouseNumberAdd', 'PostalCode', 'City', 'CountryCode'] as const;

const changeable = [...nameFields, ...addressFields];

export const accountSchema = record({}, Object.fromEntries(['Email', ...changeable].map((name) => [name, shortText])));

/** What a customer may set: not the e-mail address of an account that exists, nor its IBAN. */
export function changesIn(account: AccountDTO): UserDTO {
  const changes = Object.fromEntries(changeable.filter((name) => name in account).map((name) => [name, account[name]]));
  return account.FirstName === undefined ? changes : { ...changes, Initials: [...account.FirstName.trim()][0] };
}

/** The back office's database takes no markup and no pictographs. */
export function canBeSaved(account: AccountDTO, fields: readonly (keyof AccountDTO)[]): boolean {
  return fields.every((name) => !/[<>\p{Extended_Pictographic}\p{Cc}]/u.test(account[name] ?? ''));
}
