import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import type { Post } from '../api/postRecords';
import { MobileFeedViews } from './MobileFeedViews';
import { PostComposer } from './PostComposer';
// This code loads on demand. With it here, no test has to wait for it.
import '../../content/shared/editor/MentionEditor';

const { Create, Edit, Survey } = MobileFeedViews;
const submit = () => dispatchIntegrationEvent('feed:submit');
/**
 * An edit goes out as PUT, so this gives the records of all edits that were sent.
 */
const sentRecords = ({ requests }: StandInApi) =>
  requests.filter(({ method }) => method === 'PUT').map(({ body }) => (body as { record: unknown }).record);

/**
 * The exact path keeps uploads and other calls out of the count of new posts.
 */
const findSent = ({ requests }: StandInApi) =>
  requests.filter(({ method, path }) => method === 'POST' && path === 'v1/newsfeed');

/**
 * The id is that of the member whom these tests sign in, which makes this a mention of oneself.
 */
const MENTION =
  '<a href="/dana.svg" class="wysiwyg-mention" data-mention data-value="member-1">@Dana Whitfield</a>';

// The first text has characters but nothing to read. The second is one character above the limit:
// 5000 are still accepted in the next test.
test.each([
  { text: '&nbsp; ', problem: 'Required' },
  { text: 'a'.repeat(5001), problem: 'Your message is too long. Please shorten it.' },
  { text: `Ask ${MENTION}`, problem: "You can't mention yourself. Please remove the mention." },
])('a post with the problem "$problem" stays where it is', async ({ text, problem }) => {
  const post = { objectId: 'post-new-oven', message: `<p>${text}</p>\n` } as Post;
  const { api, screen } = await renderInApp(<PostComposer view={Edit} post={post} />, 'dana');
  await expect.element(screen.getByRole('textbox')).toBeVisible();
  submit();
  await expect.element(screen.getByText(problem, { exact: true })).toBeVisible();
  // The problem is on the screen by now, so the submit has been dealt with and no request is still
  // to be expected from it.
  expect(sentRecords(api)).toEqual([]);
});

test('an edit changes only what was edited, and 5000 characters are not too many', async () => {
  const file = {
    name: 'plan.pdf',
    size: 7,
    mimeType: 'application/pdf',
    downloadUrl: 'https://media.test/plan.pdf',
  };
  const picture = { ...file, name: 'pier.png', mimeType: 'image/png', content: 'The pier' };
  const metadata = { url: 'https://pier.com', title: 'The pier' };
  // What the request must contain again, apart from the category, which the server changes below.
  // The post gets a longer form of the expiry date, and the short one here is what must be sent.
  const stored = {
    message: `<p>${'a'.repeat(5000)}</p>\n`,
    status: 'Scheduled',
    deliveryDate: '2099-03-01T13:00',
    expiryDate: '2099-04-01T13:00',
    category: 'Promotion',
    enableReactions: false,
    enableOffClock: true,
    postToHQ: true,
    mentionedUserIds: [],
  };
  const attachments = [file, picture].map((one) => ({ ...one, uploadSource: null }));
  // An answer may say more about a time than the server takes back.
  const expiryDate = '2099-04-01T13:00:00.000Z';
  const post = { objectId: 'post-new-oven', ...stored, expiryDate, attachments, metadata } as unknown as Post;
  const { api, screen } = await renderInApp(<PostComposer view={Edit} post={post} />, 'dana');

  await userEvent.click(screen.getByRole('button', { name: 'Comments are on' }));
  // The category changes on the server after the composer has opened. The writer hasn't touched
  // it, so the request must carry the server's value and not the one the form started with.
  const category = 'Changed in another tab';
  api.override(
    rest.get('v1/newsfeed/post-new-oven', () => HttpResponse.json({ record: { ...post, category } })),
  );
  // Two submits in a row must lead to one request.
  submit();
  submit();
  await expect.poll(() => sentRecords(api)).toHaveLength(1);
  // The picture was stored behind the file but is sent before it, and the preview goes out as a
  // JSON string. `enableComments` is false because of the click above.
  expect(sentRecords(api)).toEqual([
    expect.objectContaining({
      ...stored,
      category,
      enableComments: false,
      attachments: attachments.toReversed(),
      metadata: JSON.stringify(metadata),
    }),
  ]);
});

// With "lost" the post is stored but its answer doesn't arrive, so the second try must find it and
// send nothing. With "500" nothing is stored, and the second try has to send it again. Either way
// one post exists.
test.each([
  { trouble: 'lost' as const, requests: 1 },
  { trouble: '500' as const, requests: 2 },
])('a post is there once after "$trouble" and another try', async ({ trouble, requests }) => {
  const hearFailure = vi.fn();
  // `listenToEvents` returns the function that stops listening. Handed over here, it runs even if
  // the test fails.
  onTestFinished(listenToEvents({ 'feed:onPostSaveFailed': hearFailure }));
  const { api, screen } = await renderInApp(<PostComposer view={Create} />, 'dana');
  await userEvent.fill(screen.getByRole('textbox'), 'The lift is broken');
  api.conditions = [`${trouble}@v1/newsfeed`];
  submit();
  // The second try must start after the first has failed, and under better conditions.
  await expect.poll(() => hearFailure).toHaveBeenCalled();
  api.conditions = [];
  submit();
  // The field empties only after success, so the counts below are final.
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('');
  expect(api.records.posts.filter(({ message }) => message.includes('The lift is broken'))).toHaveLength(1);
  expect(findSent(api)).toHaveLength(requests);
});

test('a post that fails after its writer has left is there again as a draft', async () => {
  const { held, release } = holdBack();
  const hearFailure = vi.fn();
  onTestFinished(listenToEvents({ 'feed:onPostSaveFailed': hearFailure }));
  const first = await renderInApp(<PostComposer view={Create} />, 'dana');
  // The refusal is held back so that it arrives when the composer is already gone.
  first.api.override(rest.post('v1/newsfeed', () => held.then(() => refuse('Down', 503))));
  await userEvent.fill(first.screen.getByRole('textbox'), 'The lift works');
  submit();
  // The request must be on its way before the composer goes, or there would be nothing left to
  // fail.
  await expect.poll(() => findSent(first.api)).toHaveLength(1);
  await first.screen.unmount();
  release();
  await expect.poll(() => hearFailure).toHaveBeenCalled();
  const { screen } = await renderInApp(<PostComposer view={Create} />, 'dana');
  await expect.element(screen.getByRole('textbox')).toHaveTextContent('The lift works');
});

test.each([
  { end: 'has arrived', conditions: [], sentCount: 1 },
  { end: 'gets lost', conditions: ['500@media/v1_1' as const], sentCount: 0 },
])(
  'a post that is sent while its picture uploads waits until that $end',
  async ({ conditions, sentCount }) => {
    const { held, release } = holdBack();
    // Holds back only the signing that the upload needs. It gives no answer of its own, so after
    // `release` the upload goes on as usual.
    const { api, screen } = await renderInApp(<PostComposer view={Create} />, 'dana', {}, (server) =>
      server.override(rest.post('media/sign', () => held.then(() => undefined))),
    );
    await userEvent.fill(screen.getByRole('textbox'), 'Look at this');
    const picture = new File(['<svg/>'], 'pier.svg', { type: 'image/svg+xml' });
    await userEvent.upload(screen.getByLabelText('Photo'), picture);
    submit();
    await expect.element(screen.getByRole('progressbar')).toBeVisible();
    // The visible progress bar shows that the upload is still running, and the submitted post must
    // wait for it.
    expect(findSent(api)).toEqual([]);
    // Set before the release, so that the upload already meets these conditions.
    api.conditions = conditions;
    release();
    if (sentCount) {
      await expect.element(screen.getByRole('textbox')).toHaveTextContent('');
      expect(findSent(api)[0]?.body).toMatchObject({ record: { attachments: [{ name: 'pier.svg' }] } });
    } else {
      // Without its picture the post isn't sent, and the text stays for another try.
      await expect.element(screen.getByText('File cannot be uploaded')).toBeVisible();
      await expect.element(screen.getByRole('progressbar')).not.toBeInTheDocument();
      await expect.element(screen.getByRole('textbox')).toHaveTextContent('Look at this');
    }
    expect(findSent(api)).toHaveLength(sentCount);
  },
);

test('whoever cannot learn whether a post has arrived sends no second one', async () => {
  const hearFailure = vi.fn();
  onTestFinished(listenToEvents({ 'feed:onPostSaveFailed': hearFailure }));
  const { api, screen } = await renderInApp(<PostComposer view={Create} />, 'dana');
  await userEvent.fill(screen.getByRole('textbox'), 'The lift is still broken');
  api.conditions = ['lost@v1/newsfeed'];
  submit();
  await expect.poll(() => hearFailure).toHaveBeenCalledTimes(1);
  api.conditions = [];
  // The answer has no list of posts, so the second try can't tell whether the first post is there.
  // It must fail again instead of sending a possible double.
  api.override(rest.get('v1/newsfeed', () => HttpResponse.json({})));
  submit();
  await expect.poll(() => hearFailure).toHaveBeenCalledTimes(2);
  expect(findSent(api)).toHaveLength(1);
});

test('a text goes on behind the mention of somebody without a picture', async () => {
  const { api, screen } = await renderInApp(<PostComposer view={Create} />, 'dana', {}, (server) =>
    server.override(
      rest.get('v1/newsfeed/users/search', () =>
        HttpResponse.json({ records: [{ id: 'member-2', displayName: 'Luis Ortega', pictureUrl: null }] }),
      ),
    ),
  );
  await screen.getByRole('textbox').click();
  await userEvent.keyboard('Ask @Lu');
  await userEvent.click(screen.getByRole('option', { name: 'Luis Ortega' }));
  // Typed without a space in front. The pattern below expects one between the mention and "today",
  // so choosing a person has to add it.
  await userEvent.keyboard('today');
  submit();
  await expect.poll(() => findSent(api)).toHaveLength(1);
  expect(findSent(api)[0]?.body).toMatchObject({
    record: {
      message: expect.stringMatching(/@Luis Ortega<\/a> today<\/p>/),
      mentionedUserIds: ['member-2'],
    },
  });
});

test('a survey that needs no options any more can be sent', async () => {
  const { screen } = await renderInApp(<PostComposer view={Survey} />, 'dana');
  // Undefined until the first event, so the wait for false below can't succeed before the form has
  // been checked.
  let canSend: boolean | undefined;
  onTestFinished(
    listenToEvents({
      'feed:onPostValidated': (isValid) => {
        canSend = isValid;
      },
    }),
  );
  const question = screen.getByRole('textbox', { name: 'Ask a question' });
  await expect.element(question).toBeVisible();
  submit();
  await expect.poll(() => canSend).toBe(false);
  await userEvent.fill(question, 'How was the week?');
  // The survey starts with a kind of answer that needs options, and none are filled in. A star
  // rating needs none, so the empty ones must no longer stand in the way.
  await userEvent.click(screen.getByRole('combobox'));
  await userEvent.click(screen.getByRole('option', { name: 'Star rating' }));
  await expect.poll(() => canSend).toBe(true);
});

test('the preview is that of the link that the text has now', async () => {
  const { held, release } = holdBack();
  const { screen } = await renderInApp(<PostComposer view={Create} />, 'dana', {}, (api) =>
    api.override(
      rest.get('v1/newsfeed/link/preview', async ({ request }) => {
        const url = new URL(request.url).searchParams.get('url') ?? '';
        // The preview of the first link stays on its way while the second link is typed and
        // answered.
        if (url.includes('old')) await held;
        return HttpResponse.json({ record: { url, title: `About ${url}` } });
      }),
    ),
  );
  const text = screen.getByRole('textbox');
  await userEvent.fill(text, 'old.com');
  await userEvent.fill(text, 'new.com/?b=1&c=2');
  await expect.element(screen.getByText('About https://new.com/?b=1&c=2')).toBeVisible();
  // The late answer for the old link must not replace the newer preview.
  release();
  // The exclamation mark ends the sentence and isn't part of the link, so the preview stays the
  // same.
  await userEvent.fill(text, 'new.com/?b=1&c=2!');
  await expect.element(screen.getByText('About https://new.com/?b=1&c=2')).toBeVisible();
  // The button for a photo is out of sight while there is a preview, and returns once the text has
  // no link.
  await expect.element(screen.getByText('Photo')).not.toBeVisible();

  await userEvent.fill(text, 'No link');
  await expect.element(screen.getByText('Photo')).toBeVisible();
  expect(screen.getByText(/^About/).query()).toBeNull();
});

// The first two cases differ in preferences: off-the-clock viewing is offered only where the news
// feed is among the restricted modules. The third has the preferences of the first but another
// user, who is offered neither that nor posting to headquarters.
test.each([
  {
    preferences: { isNewsFeedReactionEnabled: true, restrictedCommModules: ['NewsFeed'] },
    offered: ['Reactions are on', 'Off-the-clock viewing is off', 'Posting to headquarters is off'],
  },
  {
    preferences: { isNewsFeedCommentEnabled: true },
    offered: ['Comments are on', 'Posting to headquarters is off'],
  },
  {
    userName: 'luis',
    preferences: { isNewsFeedReactionEnabled: true, restrictedCommModules: ['NewsFeed'] },
    offered: ['Reactions are on'],
  },
])('$offered can be decided where the enterprise and the rights allow it', async ({ userName, ...given }) => {
  const { screen } = await renderInApp(<PostComposer view={Create} />, userName ?? 'dana', {}, (api) =>
    api.override(
      rest.get('v1.1/messaging/preferences', () => HttpResponse.json({ record: given.preferences })),
      rest.get('worker/clockStatus', () => HttpResponse.json({ record: { isOnClock: true } })),
    ),
  );
  // Finds the switches by the end of their names, such as "are on" or "is off", which leaves out
  // the other buttons.
  const settings = screen.getByRole('button', { name: / (is|are) o(n|ff)$/ });
  // The switches depend on answers from the server, so their number is awaited before names and
  // order are compared.
  await expect.poll(() => settings.all()).toHaveLength(given.offered.length);
  expect(settings.elements().map((button) => button.getAttribute('aria-label'))).toEqual(given.offered);
});
