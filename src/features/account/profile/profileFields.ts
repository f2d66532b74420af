import type { UseFormReturn } from 'react-hook-form';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { completePhoneNumber } from '../../../ui/phone/phoneNumbers';

export const PROFILE_FIELD_NAMES = [
  'pictureUrl',
  'businessPictureUrl',
  'firstName',
  'lastName',
  'nickName',
  'phoneNumber',
  'newPhoneNumber',
  'email',
  'address1',
  'address2',
  'city',
  'state',
  'zip',
  'country',
] as const;

export type ProfileFieldName = (typeof PROFILE_FIELD_NAMES)[number];

/** What a person can change of the profile. */
export type ProfileFields = Record<ProfileFieldName, string>;

export function readProfileFields(profile: TavrinProfile) {
  const fields = Object.fromEntries(
    PROFILE_FIELD_NAMES.map((name) => [name, profile[name] ?? '']),
  ) as ProfileFields;
  return {
    ...fields,
    phoneNumber: readPhoneNumber(fields.phoneNumber),
    newPhoneNumber: readPhoneNumber(fields.newPhoneNumber),
  };
}

/** The stored number in the form in which the field gives it: typing the same number again is no change. */
const readPhoneNumber = (stored: string) => completePhoneNumber(stored.replace(/[^\d+]/g, ''));

export const findChangedFields = (fields: ProfileFields, known: Partial<ProfileFields>) =>
  PROFILE_FIELD_NAMES.filter((name) => fields[name] !== known[name]);

/** Fills the form with what is stored now. What has been typed since `known` stays, and is still to be saved. */
export function showStoredProfile(
  form: UseFormReturn<ProfileFields>,
  profile: TavrinProfile,
  known: Partial<ProfileFields> = form.formState.defaultValues ?? {},
) {
  const typed = form.getValues();
  const typedNames = findChangedFields(typed, known);
  form.reset(readProfileFields(profile), { keepFieldsRef: true });
  for (const name of typedNames) {
    form.setValue(name, typed[name], { shouldDirty: true, shouldValidate: true });
  }
}
