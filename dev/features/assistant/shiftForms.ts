/** The assistant that edits a shift talks in forms: one with every kind of field, then what came of it. */
export function shiftForms(content: unknown) {
  // Null or missing content counts as an empty object, and a plain text has neither field. Both
  // lead to the edit form, which is how the talk begins.
  const { button, formData } = (content ?? {}) as { button?: string; formData?: Record<string, unknown> };
  // The same closing text as the reply to "bye".
  if (button === 'exit') return { response: '$END' };
  if (button === 'submit') {
    // Only counts the fields that were sent and stores nothing: a date, a start and an end give "3
    // fields", no form data gives 0. The button below leads to the exit case.
    return {
      stepId: 'saved',
      actions: [
        {
          type: 'form',
          form: {
            prompt: `The shift has been saved with **${Object.keys(formData ?? {}).length} fields**.`,
            fields: [{ type: 'button', button: { name: 'exit', label: 'Close' } }],
            attributes: [],
          },
        },
      ],
    };
  }
  // A change of the role refreshes the form, and that brings us here. The station is added to a
  // new array, so the shared `editForm` doesn't collect one more with each request.
  const fields = formData?.role === 'barista' ? [...editForm.fields, station] : editForm.fields;
  return { stepId: 'edit', actions: [{ type: 'form', form: { ...editForm, fields } }] };
}

/** Only baristas have one. */
const station = {
  type: 'input',
  input: { name: 'station', label: 'Station', type: 'text', required: true },
};

/**
 * Taken once at load and kept, so the dates of the form don't move while the program runs. It has
 * to stand above `editForm`, which calls `isoDate` while it is being built.
 */
const day = new Date();
/**
 * Adds whole days of 86,400,000 ms and keeps the first ten characters, the date in UTC: an offset
 * of 1 on 2025-01-06 gives "2025-01-07".
 */
const isoDate = (offset: number) => new Date(day.getTime() + offset * 86_400_000).toISOString().slice(0, 10);

const editForm = {
  prompt: 'This is the shift of **Luis Ortega**.\nWhat should change?',
  attributes: [{ name: 'hasUnpublishedChanges', value: true }],
  fields: [
    {
      type: 'input',
      input: {
        name: 'date',
        label: 'Date',
        type: 'date',
        value: isoDate(1),
        min: isoDate(0),
        max: isoDate(14),
        required: true,
      },
    },
    { type: 'input', input: { name: 'start', label: 'Start', type: 'time', value: '05:00', required: true } },
    { type: 'input', input: { name: 'end', label: 'End', type: 'time', value: '13:00', dayOffset: 0 } },
    {
      type: 'select',
      refreshFormOnChange: true,
      select: {
        name: 'role',
        label: 'Role',
        value: 'baker',
        options: [
          { label: 'Baker', value: 'baker' },
          { label: 'Barista', value: 'barista' },
        ],
      },
    },
    { type: 'toggle', toggle: { name: 'break', label: 'With a break', value: true } },
    {
      type: 'radio',
      radio: {
        name: 'pay',
        label: 'Pay',
        value: 'normal',
        options: [
          { label: 'Normal', value: 'normal' },
          { label: 'Night', value: 'night' },
        ],
      },
    },
    {
      type: 'checkbox',
      checkbox: { name: 'tell', label: 'Tell', options: [{ label: 'Luis', value: 'luis' }] },
    },
    {
      type: 'input',
      input: { name: 'note', label: 'Note', type: 'text', asTextarea: true, placeholder: 'For Luis' },
    },
    { type: 'button', button: { name: 'delete', label: 'Delete the shift' } },
    { type: 'button', button: { name: 'submit', label: 'Save' } },
    { type: 'button', button: { name: 'exit', label: 'Done' } },
  ],
};
