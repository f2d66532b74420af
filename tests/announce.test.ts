/*
 * Writes announcements and a survey as a sender, and checks what reaches the server when saving
 * fails, is repeated or loses its answer. Saving is started through the page's global
 * `announcementSave()`, and its outcome is read from the raised events and from `sentRecords`. The
 * recorded requests and events outlive a change of page, so later counts include what happened
 * earlier in the same test.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import type { StandInApi } from '../dev/api/standInApi';
import { attachPicture } from './attachPicture';
import { openPage } from './openPage';
import { pickDelivery } from './pickDelivery';

const PATH = 'v1.1/messaging/targetedAnnouncements';

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();

/**
 * One name at a time: the typed text brings up the option, and the tap on it adds the recipient.
 */
async function chooseRecipients(page: Page, names: string[]) {
  for (const name of names) {
    await page.locator('#announcement-recipients').fill(name);
    await page.getByRole('option', { name }).tap();
  }
}

/**
 * The pattern takes the list itself and a single announcement, but not deeper paths such as
 * ".../announcement-1/read". Refused requests are included.
 */
const sentRecords = ({ requests }: StandInApi, method: string) =>
  requests
    .filter((request) => request.method === method && /targetedAnnouncements(\/[\w-]+)?$/.test(request.path))
    .map(({ body }) => (body as { record: Record<string, unknown> }).record);

test('an announcement for later outlives a refusal, goes out once, and an edit changes what was edited', async () => {
  const { page, api, events } = await openPage('announcement_create.html?session=dana');
  // Keeps just the two events that follow a successful save, in the order they came.
  const raised = () => events.map(({ name }) => name).filter((name) => /:(forceReload|onSaved)$/.test(name));
  await page.getByRole('textbox', { name: 'Announcement title' }).fill('The pier is closed');
  await chooseRecipients(page, ['Luis Ortega', 'All: Counter']);
  const text = page.getByRole('textbox', { name: 'Write something...' });
  await text.fill('See pier.example');
  await page.getByRole('button', { name: /^Improve/ }).tap();
  await page.getByText('Rate this text').waitFor();
  const improvedText = await text.innerText();
  // The `s` flag lets the dot cross line breaks. What was typed must still be there after the
  // added opening.
  expect(improvedText).toMatch(/Good news.*See pier\.example/s);
  // A group counts as one recipient here, whatever the number of its members: one person and one
  // group make 2.
  expect(api.requests.find(({ path }) => path === 'copilot/chat')?.body).toMatchObject({
    attributes: expect.arrayContaining([
      { name: 'recipientNames', value: 'Luis Ortega,All: Counter' },
      { name: 'recipientsCount', value: 2 },
    ]),
  });
  await tap(page, 'Acknowledgment request is off');
  await attachPicture(page);
  await page.getByRole('img', { name: 'pier.svg' }).waitFor();

  await pickDelivery(page);

  // The first save fails. The text must stay and no event may tell of a success.
  api.conditions = [`500@${PATH}`];
  await page.evaluate('announcementSave()');
  await page.getByText('Something went wrong').waitFor();
  expect(await text.innerText()).toBe(improvedText);
  expect(raised()).toEqual([]);

  api.conditions = [`delay:300@${PATH}`];
  // Both calls run in one go, and the delay of 300 ms keeps the first request open when the second
  // call comes. One pair of events shows that they led to one save.
  await page.evaluate('announcementSave(); announcementSave()');
  await expect.poll(raised).toEqual(['announcement:forceReload', 'announcement:onSaved']);
  api.conditions = [];
  // Nothing is left that could go out again.
  await expect.poll(async () => (await text.innerText()).trim()).toBe('');
  // The form is empty now, so this save stops at the required fields and sends nothing.
  await page.evaluate('announcementSave()');
  await page.getByText('Required').first().waitFor();
  // One refused request and one accepted: neither the double call nor the empty form has added
  // another.
  expect(sentRecords(api, 'POST')).toHaveLength(2);
  // The accepted record, kept whole because the edit below is compared with it.
  const sent = sentRecords(api, 'POST')[1];
  // The time is sent in UTC, where 8:00 in New York is 12:00 in summer and 13:00 in winter.
  expect(sent).toMatchObject({
    status: 'Scheduled',
    // In New York, that is 8 in the morning.
    deliveryDate: expect.stringMatching(/^\d{4}-\d\d-15T1[23]:00$/),
    individualRecipients: [{ id: 'member-2' }],
    roleGroupNames: [{ displayName: 'All: Counter' }],
  });

  const call = encodeURIComponent(
    'chatRender({"appId":"usual","userId":"member-1","accessToken":"stand-in"})',
  );
  await page.setViewportSize({ width: 1200, height: 800 });
  // Built on the current address, so the new page comes from the same host and shows the
  // announcement just saved.
  await page.goto(new URL(`/index.html?session=dana&theme=console&call=${call}`, page.url()).href);
  await page.getByText('The pier is closed').tap();
  await tap(page, 'More options');
  await page.getByRole('menuitem', { name: 'Edit' }).tap();
  await page.getByRole('textbox', { name: 'Announcement title' }).fill('The pier is open');
  const message = '<p>Corrected on the phone meanwhile</p>\n';
  // Changes the stored message while the editor is open, as another device could. The edit must
  // send this message and not the one the editor was opened with.
  Object.assign(api.records.announcements[0] ?? {}, { message });
  await tap(page, 'Schedule for later');
  const attachments = [expect.objectContaining({ name: 'pier.svg', uploadSource: 'images' })];
  // Compares the complete record: apart from the title, the message and the fuller attachments,
  // everything must equal what was sent at first.
  await expect
    .poll(() => sentRecords(api, 'PUT'))
    .toEqual([{ ...sent, title: 'The pier is open', message, attachments }]);
  await page.getByRole('button', { name: /The pier is open/ }).waitFor();
  // Two of the three events come from creating the announcement. The edit adds a single one,
  // `onSaved`, and no `forceReload`.
  await expect.poll(raised).toHaveLength(3);
  expect(raised()[2]).toBe('announcement:onSaved');
});

test('an announcement whose answer gets lost is not sent a second time', async () => {
  const { page, api, events } = await openPage('announcement_create.html?session=dana');
  await page.getByRole('textbox', { name: 'Announcement title' }).fill('The lift is broken');
  await chooseRecipients(page, ['All: Counter']);
  await page.getByRole('textbox', { name: 'Write something...' }).fill('Please take the stairs');
  api.conditions = [`lost@${PATH}`];
  await page.evaluate('announcementSave()');
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  api.conditions = [];
  // The draft has to survive the reload, as the next save starts from it.
  await page.reload();
  await page.getByText('Please take the stairs').waitFor();
  await page.evaluate('announcementSave()');
  // The second save must report success although it sends no new POST: the count below stays at 1.
  await expect.poll(() => events.map(({ name }) => name)).toContain('announcement:onSaved');
  expect(sentRecords(api, 'POST')).toHaveLength(1);
});

test('a survey with three kinds of questions reaches those it is for, and nobody else', async () => {
  const { page, api, events } = await openPage(
    'announcement_create.html?session=dana&call=announcementCreateSurveyRender()',
  );
  await page.getByRole('textbox', { name: 'Survey title' }).fill('Your week');
  await chooseRecipients(page, ['All: Counter']);
  const questions = page.getByRole('textbox', { name: 'Ask a question' });
  // A new question is added at the end, so the last box and the last type list belong to it.
  // Without `type` the preselected kind stays.
  const addQuestion = async (text: string, type?: string) => {
    await questions.last().fill(text);
    if (!type) return;
    await page.getByRole('combobox').last().tap();
    await page.getByRole('option', { name: type }).tap();
  };
  await addQuestion('Which day?');
  for (const option of ['Option 1', 'Option 2'])
    await page.getByRole('textbox', { name: option }).fill(option);
  await tap(page, 'Add question');
  await addQuestion('Too many?');
  await tap(page, 'Add question');
  await addQuestion('How was it?', 'Star rating');
  await tap(page, 'Add question');
  await addQuestion('Why?', 'Text');
  // Taken from the middle on purpose: the two questions after it must move up, from 3 and 4 to 2
  // and 3.
  await tap(page, 'Remove: Too many?');
  await page.evaluate('announcementSave()');
  await expect.poll(() => events.map(({ name }) => name)).toContain('announcement:onSaved');
  // The message is made of the questions that are left, each with a space before it.
  expect(sentRecords(api, 'POST')).toMatchObject([
    {
      status: 'Published',
      message: ' Which day? How was it? Why?',
      poll: {
        questions: [
          { questionOrder: 1, options: [{ value: 'Option 1', optionOrder: 1 }, { value: 'Option 2' }] },
          { questionOrder: 2, questionType: 'StarRating' },
          { questionOrder: 3, questionType: 'Text' },
        ],
      },
    },
  ]);

  const openList = (session: string) =>
    page.goto(new URL(`/announcement_list.html?session=${session}`, page.url()).href);
  await openList('noa');
  await page.getByText('Your week').waitFor();
  await openList('luis');
  // Waits for a known entry, since a list that has not loaded yet would also contain no survey.
  await page.getByText('Fire drill').first().waitFor();
  expect(await page.getByText('Your week').count()).toBe(0);
});
