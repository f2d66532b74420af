import { moment } from '../../../core/dates/moment';
import { readNumber, readRecords } from '../../../core/rest/readRecords';
import type {
  ChoiceDefinition,
  CopilotForm,
  CopilotFormField,
  FormContent,
  InputDefinition,
} from '../api/formRecords';

type Values = Record<string, unknown>;
type Translate = (key: string) => string;

export const findAttribute = (form: CopilotForm | undefined, name: string) =>
  readRecords(form?.attributes).find((attribute) => attribute.name === name)?.value;

/** The record of a field, of whichever kind. A button has none. */
export const findDefinition = ({ input, select, radio, checkbox, toggle }: CopilotFormField) =>
  input ?? select ?? radio ?? checkbox ?? toggle;

/** Whether a value keeps to `min` and `max`. Days and times compare as texts. */
export function isWithinLimits({ type, min, max }: InputDefinition, value: unknown) {
  const read = type === 'date' || type === 'time' ? String : Number;
  const isBelow = (a: unknown, b: unknown) => a !== '' && (b ?? '') !== '' && read(a) < read(b);
  return !isBelow(value, min) && !isBelow(max ?? '', value);
}

/** The name of the value that says whether the time in this field lies on the next day. */
export const nextDayName = ({ name }: InputDefinition) => `${name}DayOffset`;

export const hasNextDay = ({ type, dayOffset }: InputDefinition) =>
  type === 'time' && readNumber(dayOffset) !== undefined;

export const isOnNextDay = ({ dayOffset }: InputDefinition) => readNumber(dayOffset) === 1;

export const isSingle = ({ options = [] }: ChoiceDefinition) => options.length < 2;

/** What stands in the fields at first, by their names. */
export function readStartValues(fields: CopilotFormField[]): Values {
  return Object.fromEntries(fields.flatMap(readStartValue));
}

function readStartValue({ input, select, radio, checkbox, toggle }: CopilotFormField): [string, unknown][] {
  if (input) {
    const value: [string, unknown] = [input.name, String(input.value ?? '')];
    return hasNextDay(input) ? [value, [nextDayName(input), isOnNextDay(input)]] : [value];
  }
  if (toggle) return [[toggle.name, Boolean(toggle.value)]];
  // A single box says yes or no; several say which.
  if (checkbox) return [[checkbox.name, checkbox.value ?? (isSingle(checkbox) ? false : [])]];
  const choice = select ?? radio;
  return choice ? [[choice.name, choice.value ?? '']] : [];
}

/** What a submitted form sends: each time with its next-day mark beside it. */
export function buildFormData(fields: CopilotFormField[], values: Values): FormContent['formData'] {
  const data = { ...values };
  for (const { input } of fields) {
    if (!input || !hasNextDay(input)) continue;
    data[input.name] = [values[input.name], values[nextDayName(input)] ? 1 : 0];
    delete data[nextDayName(input)];
  }
  return data;
}

/** What somebody has said by submitting a form: the button, then a line for each value that isn't as it was. */
export function describeSubmission(form: CopilotForm, label: string, values: Values, t: Translate) {
  const { fields = [] } = form;
  const isNew = findAttribute(form, 'formOperation') === 'create';
  const start = readStartValues(fields);
  const lines = fields.flatMap((field) => {
    const definition = field.input ?? field.select ?? field.toggle;
    if (!definition) return [];
    const names = [definition.name, ...(field.input ? [nextDayName(field.input)] : [])];
    const isChanged = names.some((name) => values[name] !== start[name]);
    return isNew || isChanged ? [`${definition.label} = ${describeValue(field, values, t)}`] : [];
  });
  return lines.length ? [`${label}:`, ...lines].join('\n') : label;
}

function describeValue({ input, select, toggle }: CopilotFormField, values: Values, t: Translate) {
  const value = values[(input ?? select ?? toggle)?.name ?? ''];
  if (toggle) return value ? t('global:yes') : t('global:no');
  if (select) return select.options?.find((option) => option.value === value)?.label ?? value;
  if (input?.type !== 'time') return value;
  const time = value ? moment(value as string, 'HH:mm').format('h:mm A') : '';
  return values[nextDayName(input)] ? `${time} ${t('ta:next-day')}` : time;
}
