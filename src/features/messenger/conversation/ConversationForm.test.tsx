/*
 * Drives the form for a new conversation through the rendered messenger and a fake API. The tests
 * go through "openForm", directly or by way of "fillGroup", which also replaces the members that a
 * group resolves to. Saving sends the host's submit event instead of clicking the form's own
 * button. Delays, errors and lost answers must be set up before the step that meets them.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { openMessenger } from '../../../../dev/features/messenger/openMessenger';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

type Options = Parameters<typeof openMessenger>;

async function openForm(...options: Options) {
  const messenger = await openMessenger(...options);
  const { screen } = messenger;
  await screen.getByRole('tab', { name: 'Chat' }).click();
  await screen.getByRole('button', { name: 'New conversation' }).click();
  // Waits until the form is there, so that a test can choose or save at once.
  await expect.element(screen.getByPlaceholder('Conversation name')).toBeVisible();
  const choose = async (name: string) => {
    await screen.getByRole('combobox').fill(name);
    await screen.getByRole('option', { name }).click();
  };
  return { ...messenger, choose, save: () => dispatchIntegrationEvent('chat:submit') };
}

test('the host’s button waits for the members of a group that was just chosen', async () => {
  const { screen, api, choose, save } = await openForm();
  // The members arrive a second late, so the save below comes while they are still missing.
  // Without the delay they might be there already, and the test would prove nothing about waiting.
  api.conditions = ['delay:1000@resolve'];
  await choose('All: Barista');
  save();
  // Jonas, Ada and Ben.
  await expect.element(screen.getByRole('heading', { name: 'Jonas Keller and others (3)' })).toBeVisible();
});

test.each([
  { case: 'nobody is in it', group: 'Night shift', conditions: [], message: 'This group has no members' },
  {
    case: 'its members can’t be loaded',
    group: 'All: Barista',
    conditions: ['500@resolve' as const],
    message: 'Something went wrong',
  },
])(
  'a group goes with a message when $case, and nothing is created',
  async ({ group, conditions, message }) => {
    const { screen, api, choose, save } = await openForm();
    // A person who can be written to comes first. If the form merely skipped the bad group, it
    // would still have somebody to create a conversation with, and the last expectation would
    // fail.
    await choose('Noa Levi');
    // Set after the first choice, so that the error is met when the group is chosen.
    api.conditions = conditions;
    await choose(group);
    save();
    await expect.element(screen.getByText(message)).toBeVisible();
    await expect.element(screen.getByRole('button', { name: group })).not.toBeInTheDocument();
    await expect.element(screen.getByPlaceholder('Conversation name')).toBeVisible();
  },
);

/** Makes the group "All: Baker" as large as a test needs it. */
function fillGroup(size: number, isLarge: boolean) {
  // Gives "crowd-0" up to "crowd-98" for a size of 99, and an empty list for 0.
  const ids = Array.from({ length: size }, (_, index) => `crowd-${index}`);
  return openForm({}, (api) => {
    // "switchOn" is declared further down, which works because this runs inside a test, after the
    // whole module has been evaluated.
    if (isLarge) api.records.switches.switches.push(switchOn);
    api.override(
      rest.put('v1.1/messaging/recipients/groups/resolve', () => HttpResponse.json({ records: ids })),
    );
  });
}

const switchOn = { name: 'EnableIncreaseChatLimitFLC', resource: 'Business', enabled: true };

// The sizes 99 and 100 lie on both sides of the ordinary limit: the first opens an empty
// conversation, the second is refused. The last row shows that the raised limit has an end, too.
test.each([
  { size: 0, isLarge: false, answer: 'Add at least one person' },
  { size: 99, isLarge: false, answer: 'No messages yet' },
  { size: 100, isLarge: false, answer: 'too many people' },
  { size: 5000, isLarge: true, answer: 'too many people' },
])('a conversation for a group of $size (more allowed: $isLarge)', async ({ size, isLarge, answer }) => {
  const { screen, choose, save } = await fillGroup(size, isLarge);
  // For a size of 0 no group is chosen at all, so this case is about an empty form. A group
  // without members is tested above.
  if (size) await choose('All: Baker');
  save();
  // The last one: the list of conversations may say the same.
  await expect.element(screen.getByText(answer).last()).toBeVisible();
});

test('a large conversation is created after a question, and its people come in parts', async () => {
  // A size of 150 would be refused without the switch; with it, the form asks first.
  const { screen, choose, save } = await fillGroup(150, true);
  await choose('All: Baker');
  save();
  await expect.element(screen.getByText('This conversation will have 150 people.')).toBeVisible();
  await screen.getByRole('button', { name: 'Create' }).click();
  await expect.element(screen.getByPlaceholder('Write a message')).toBeVisible();
  await expect.element(screen.getByText('Maximum')).not.toBeInTheDocument();
});

// The second try is made once under the same name and once under a changed one, as the form must
// recognise its earlier attempt in both cases.
test.each(['Inventory', 'Inventory on Friday'])(
  'a large conversation whose answer got lost is there once after another try, as "%s"',
  async (name) => {
    const { screen, chat, choose, save } = await fillGroup(10, true);
    await screen.getByPlaceholder('Conversation name').fill('Inventory');
    await choose('All: Baker');
    chat().trouble = 'lost';
    save();
    await expect.element(screen.getByText('Ack timeout.')).toBeVisible();
    // Has to be cleared before the second save, or that answer would get lost as well.
    chat().trouble = undefined;
    await screen.getByPlaceholder('Conversation name').fill(name);
    save();
    await expect.element(screen.getByPlaceholder('Write a message')).toBeVisible();
    dispatchIntegrationEvent('global:back');
    await expect.element(screen.getByRole('button', { name: 'New conversation' })).toBeVisible();
    // The pattern fits both names, so a second conversation left over under the old name would be
    // counted, too.
    const created = screen.getByRole('button', { name: /^Inventory/ });
    expect(created.elements()).toHaveLength(1);
    // The one that remains must carry the name from the last try, not from the first.
    await expect.element(created).toHaveTextContent(name);
  },
);
