import { expect, test } from 'vitest';
import { maskEmail, maskPhoneNumber } from './maskContacts';

test.each([
  ['abc@mail.com', 'a**@***l.com'],
  ['a@b.com', 'a@b.com'],
  ['luis.ortega@mail.harborlane.example', 'l**********@**************e.example'],
  ['somebody@localhost', 'somebody@localhost'],
  ['somebody', 'somebody'],
  ['@mail.com', ''],
  [undefined, ''],
])('the address %s shows as %s', (address, shown) => expect(maskEmail(address)).toBe(shown));

// Separators stay in place, and "12345" has fewer than six digits, so it comes back whole.
test.each([
  ['+1 555-123-4567', '+1 555-1**-****'],
  ['+15551234567', '+15551******'],
  ['12345', '12345'],
])('the number %s shows as %s', (number, shown) => expect(maskPhoneNumber(number)).toBe(shown));
