/*
 * Checks `describePhone` without React: what is saved for a typed number, and which number and
 * status are shown.
 */
import { expect, test } from 'vitest';
import { describePhone } from './usePhoneVerificationStatus';

const settled = { phoneNumber: '+1', phoneVerificationStatus: 'PhoneVerified' } as const;
/**
 * Has no status for the new number, which therefore counts as 'None'.
 */
const changing = { ...settled, newPhoneNumber: '+2' };

// Typing is compared with the number shown. While '+2' waits, typing '+1' therefore asks for a
// change to '+1'.
test.each([
  { profile: settled, typed: '+1', saved: { phoneNumber: '+1' } },
  { profile: settled, typed: '+3', saved: { phoneNumber: '+1', newPhoneNumber: '+3' } },
  { profile: changing, typed: '+2', saved: { phoneNumber: '+1', newPhoneNumber: '+2' } },
  { profile: changing, typed: '+1', saved: { phoneNumber: '+1', newPhoneNumber: '+1' } },
  { profile: changing, typed: '', saved: { phoneNumber: '', newPhoneNumber: '' } },
])('$typed typed over $profile is saved as $saved', ({ profile, typed, saved }) => {
  // `toEqual` ignores a `newPhoneNumber` that is undefined, as in the first row.
  expect(describePhone(profile).updatePhoneNumber(typed)).toEqual(saved);
});

test('a new number has yet to be confirmed, whatever the old one was', () => {
  expect(describePhone(changing)).toMatchObject({
    phoneNumber: '+2',
    phoneVerificationStatusFieldName: 'newPhoneVerificationStatus',
    isPhonePendingVerification: true,
  });
});
