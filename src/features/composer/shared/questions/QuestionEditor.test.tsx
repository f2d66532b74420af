/*
 * Runs the question editor inside a small form and follows its options through adding, changing
 * the type and removing. It also checks that a double click removes one option, and not two.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { QuestionEditor } from './QuestionEditor';
import { createQuestion } from './questionFields';

/**
 * The editor finds its form through the context, so the test has to provide one with a single
 * fresh question.
 */
function Survey() {
  const form = useForm({ defaultValues: { poll: { questions: [createQuestion()] } } });
  return (
    <FormProvider {...form}>
      <QuestionEditor index={0} required />
    </FormProvider>
  );
}

test('a question has two to six options, which outlast another type', async () => {
  const { screen } = await renderInApp(<Survey />);
  // Locators look the elements up anew on each use, so these two keep up with the list as it
  // changes.
  const options = screen.getByRole('textbox', { name: /^Option/ });
  const removers = screen.getByRole('button', { name: /^Remove/ });
  const choose = async (type: string) => {
    // Thumbs in gloves tap twice.
    await userEvent.dblClick(screen.getByRole('combobox'));
    await userEvent.click(screen.getByRole('option', { name: type }));
  };

  await expect.poll(() => options.all()).toHaveLength(2);
  expect(removers.all()).toHaveLength(0);
  await userEvent.fill(options.first(), 'Monday');

  const add = screen.getByRole('button', { name: 'Add option' });
  // From the two options at the start, four clicks lead to the limit of six.
  for (const count of [3, 4, 5, 6]) {
    await userEvent.click(add);
    await expect.poll(() => options.all()).toHaveLength(count);
  }
  await expect.element(add).toBeDisabled();

  // The option fields disappear with this type, but the form keeps their values, and the first one
  // is back below.
  await choose('Star rating');
  await expect.poll(() => options.all()).toHaveLength(0);
  await choose('Multiple choice');
  await expect.poll(() => options.all()).toHaveLength(6);
  await expect.element(options.first()).toHaveValue('Monday');

  await userEvent.fill(options.nth(2), 'Wednesday');
  // Of the six options, the fifth goes, which is empty. The second click must not take another
  // one.
  await userEvent.dblClick(removers.nth(4));
  await expect.poll(() => options.all()).toHaveLength(5);
  // This removes the empty second option, so "Wednesday" moves from third to second place.
  await userEvent.dblClick(removers.nth(1));
  await expect.poll(() => options.all()).toHaveLength(4);
  await expect.element(options.first()).toHaveValue('Monday');
  await expect.element(options.nth(1)).toHaveValue('Wednesday');
});
