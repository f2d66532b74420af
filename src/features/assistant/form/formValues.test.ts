/*
 * Checks how the start values of a form turn into the summary and the data of a submission. One
 * set of fields, with a time, a number, a select, a toggle and a radio, serves most cases:
 * `readStartValues` fills them in, a case lays its changes over that, and `describeSubmission` or
 * `buildFormData` reads the result.
 */
import { expect, test } from 'vitest';
import type { CopilotForm } from '../api/formRecords';
import { buildFormData, describeSubmission, readStartValues } from './formValues';

const fields = [
  { type: 'input', input: { name: 'end', label: 'End', type: 'time', value: '13:00', dayOffset: 0 } },
  { type: 'input', input: { name: 'hours', label: 'Hours', type: 'number', value: 8 } },
  { type: 'select', select: { name: 'role', label: 'Role', options: [{ label: 'Baker', value: 'b' }] } },
  { type: 'toggle', toggle: { name: 'break', label: 'Break', value: false } },
  { type: 'radio', radio: { name: 'pay', label: 'Pay', value: 'night' } },
];
/**
 * Marks a form as creating something: its inputs, selects and toggles are then listed even if
 * unchanged, so `Hours = 8` shows up.
 */
const create = [{ name: 'formOperation', value: 'create' }];

// A changed radio, `pay`, leaves the summary at `Save`, because only inputs, selects and toggles
// get a line. A value without an option, `unknown`, shows as it is.
test.each<{ attributes?: CopilotForm['attributes']; changes: object; summary: string }>([
  { changes: {}, summary: 'Save' },
  { changes: { pay: 'normal' }, summary: 'Save' },
  { changes: { role: 'b', hours: '7' }, summary: 'Save:\nHours = 7\nRole = Baker' },
  { changes: { role: 'unknown' }, summary: 'Save:\nRole = unknown' },
  { changes: { endDayOffset: true }, summary: 'Save:\nEnd = 1:00 PM ta:next-day' },
  {
    attributes: create,
    changes: { end: '' },
    summary: 'Save:\nEnd = \nHours = 8\nRole = \nBreak = global:no',
  },
])('$changes is summed up as $summary', ({ attributes, changes, summary }) => {
  const values = { ...readStartValues(fields), ...changes };
  expect(describeSubmission({ fields, attributes }, 'Save', values, String)).toBe(summary);
});

test('a time of the next day stays one, also where the server says so as text', () => {
  const input = { name: 'end', type: 'time', value: '01:00', dayOffset: '1' as unknown as number };
  expect(buildFormData([{ type: 'input', input }], readStartValues([{ type: 'input', input }]))).toEqual({
    end: ['01:00', 1],
  });
});

test('a time is sent with its day, and everything else as the form holds it', () => {
  const values = { ...readStartValues(fields), end: '23:30', endDayOffset: true };
  expect(buildFormData(fields, values)).toEqual({
    end: ['23:30', 1],
    hours: '8',
    role: '',
    break: false,
    pay: 'night',
  });
});
