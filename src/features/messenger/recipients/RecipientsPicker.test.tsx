/*
 * Drives the rendered picker through its combobox and checks what people get to see: the loading
 * text during a repeated search, the hint in an empty list, and two people of the same name chosen
 * together. The first two tests keep the value at an empty list, while the third uses Picker,
 * which holds the choice in state and prints the chosen ids.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { people } from '../../../../dev/records/people';
import { RecipientsPicker } from './RecipientsPicker';
import type { RecipientOption } from './recipientCalls';

test('who searches for the same person again isn’t told that there is nobody before the answer has come', async () => {
  const { api, screen } = await renderInApp(
    <RecipientsPicker id="to" displayType="chat" autocompleteValue={[]} onChange={() => {}} />,
    'dana',
  );
  const field = screen.getByRole('combobox');
  await field.fill('Luis');
  await expect.element(screen.getByRole('option', { name: /Luis/ })).toBeVisible();
  await expect.element(screen.getByRole('status').getByText('1 result')).toBeInTheDocument();
  // Emptying the field throws the found results away, so the second "Luis" has to be searched for
  // again.
  await field.fill('');
  // Set only after the first answer has been shown, as that search still has to succeed.
  api.conditions = ['silent@users/search'];
  await field.fill('Luis');
  // A second request means that the quiet time is over and the search is under way, which is the
  // moment the loading text is checked for.
  await expect.poll(() => api.requests.filter(({ path }) => path.endsWith('users/search')).length).toBe(2);
  await expect.element(screen.getByText('Loading...').last()).toBeVisible();
});

test('two quick taps on the field open its list', async () => {
  const { screen } = await renderInApp(
    <RecipientsPicker id="to" displayType="chat" autocompleteValue={[]} onChange={() => {}} />,
  );
  await userEvent.dblClick(screen.getByRole('combobox'));
  await expect.element(screen.getByText('Type a name to find people or groups')).toBeVisible();
});

test('two colleagues of the same name can both be written to', async () => {
  // The titles differ because they are all that tells the two options apart on the screen.
  const namesakes = people
    .slice(1, 3)
    .map((person) => ({ ...person, firstName: 'Sam', lastName: 'Twin', title: `Job of ${person.memberId}` }));
  const { screen } = await renderInApp(<Picker />, 'dana', {}, ({ records }) =>
    records.people.push(...namesakes),
  );
  for (const { title } of namesakes) {
    await screen.getByRole('combobox').fill('Twin');
    await screen.getByRole('option', { name: `Sam Twin ${title} @ Pier Street` }).click();
  }
  // Compared by name, the two would count as one recipient; both ids appear only if they are
  // compared by id.
  await expect.element(screen.getByText('member-2 member-3')).toBeVisible();
});

function Picker() {
  const [chosen, setChosen] = useState<RecipientOption[]>([]);
  return (
    <>
      <RecipientsPicker id="to" displayType="chat" autocompleteValue={chosen} onChange={setChosen} />
      {chosen.map(({ id }) => id).join(' ')}
    </>
  );
}
