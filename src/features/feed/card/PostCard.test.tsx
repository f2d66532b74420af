/*
 * Checks where a tap on a post card leads: to the opened post, to the host, or to neither.
 * `showCard` draws the card in a real browser with a new store and small contexts, and returns
 * `tap`, which clicks whatever bears a given text, label or alternative text. `listenTo` records
 * the events that the app sends to its host. Both clean up after themselves when a test ends.
 */
import { Provider } from 'react-redux';
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { startStandInApi } from '../../../../dev/api/testApi';
import { listenToEvents } from '../../../core/bridge/bridge';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { ConsentLockStatus } from '../../../core/messaging/consentLock';
import {
  type MessagingPreferences,
  MessagingPreferencesContext,
} from '../../../core/messaging/MessagingPreferencesContext';
import { AppContext, type AppContextValue } from '../../../core/session/AppContext';
import { createStore } from '../../../shell/store/createStore';
import { UploadSource } from '../../../ui/attachments/attachmentRecords';
import { ThemeProviders } from '../../../ui/theme/ThemeProviders';
import type { Post } from '../api/postRecords';
import { PostCard } from './PostCard';

/**
 * All pictures share one file name, so the id, which is also the content, is the word by which a
 * test finds each of them.
 */
const picture = (objectId: string, downloadUrl = '/tavrin/media/a.svg') => ({
  objectId,
  name: 'a.svg',
  content: objectId,
  size: 1,
  mimeType: 'image/svg',
  uploadSource: UploadSource.Images,
  downloadUrl,
});

/**
 * Five pictures are one more than the four a list shows, so "View more" appears and the last one,
 * "Lamp", stays out at first. The manual keeps the image type of `picture`, but its upload source
 * makes it a file. The link in the message is a mere fragment, so following it doesn't leave the
 * test page.
 */
const post: Post = {
  objectId: 'post-1',
  sender: { id: 'member-1', displayName: 'Dana Whitfield' },
  createdDate: '2025-01-05T15:45:00Z',
  title: 'New oven',
  message: '<p><span>It bakes.</span> <a href="#manual">Read the manual</a></p>\n',
  metadata: { url: 'https://bread.example/oven', title: 'All about ovens' },
  attachments: [
    ...['Door', 'Window', 'Handle', 'Knob', 'Lamp'].map((name) => picture(name)),
    { ...picture('Manual'), name: 'Manual.pdf', uploadSource: UploadSource.AttachedFiles },
  ],
  enableReactions: true,
  enableComments: true,
  reaction: false,
  reactionCount: 3,
  commentsCount: 4,
  seenCount: 5,
  readCount: 0,
};

/**
 * `fields` replace those of the sample post. With `canOpen` false the card gets no `onOpen` at
 * all, which is a different case from a function that does nothing.
 */
async function showCard(fields: Partial<Post> = {}, canOpen = true) {
  startStandInApi();
  const onOpen = vi.fn();
  const store = createStore({ sessionId: 'mine' });
  onTestFinished(store.followStoreLayers());
  const context = {
    appState: {},
    getAppState: () => ({}),
    // Needed for the like to be a button: without the permission `PostFooter` draws a mere count.
    hasPermission: () => true,
  } as unknown as AppContextValue;
  const preferences = {
    isNewsFeedReactionEnabled: true,
    isNewsFeedCommentEnabled: true,
    isModerationEnabled: () => false,
    getConsentLockStatus: () => ConsentLockStatus.View,
  } as unknown as MessagingPreferences;
  const screen = await render(
    <AppContext value={context}>
      <Provider store={store}>
        <ThemeProviders>
          <MessagingPreferencesContext value={preferences}>
            <PostCard post={{ ...post, ...fields }} onOpen={canOpen ? onOpen : undefined} />
          </MessagingPreferencesContext>
        </ThemeProviders>
      </Provider>
    </AppContext>,
  );
  // Links come a moment later than the text around them.
  await expect.element(screen.getByText('Read the manual', { exact: true })).toBeVisible();
  // Takes the first match, as a word may occur more than once. The click is dispatched directly on
  // the element, without waiting for it or checking that it can be reached, so its handlers have
  // run when `tap` returns.
  const tap = (name: string) => {
    const target = screen.getByText(name, { exact: true }).or(screen.getByLabelText(name));
    (target.or(screen.getByAltText(name)).first().element() as HTMLElement).click();
  };
  return { screen, tap, onOpen };
}

function listenTo(name: keyof EventDetails) {
  const listener = vi.fn();
  // Ends the listening with the test, so that events of later ones aren't counted here.
  onTestFinished(listenToEvents({ [name]: listener }));
  return listener;
}

// The author, the comments and whatever hides more lead to the post. Text, links, pictures, files
// and likes keep their taps to themselves.
test.each([
  { tapped: 'Dana Whitfield', opens: true },
  { tapped: 'Comments', opens: true },
  { tapped: 'View more', opens: true },
  { tapped: 'Add a comment...', opens: true },
  { tapped: 'It bakes.', opens: false },
  { tapped: 'Read the manual', opens: false },
  { tapped: 'Door', opens: false },
  { tapped: 'Manual.pdf', opens: false },
  { tapped: 'All about ovens', opens: false },
  { tapped: 'Like', opens: false },
])('a tap on $tapped opens the post: $opens', async ({ tapped, opens }) => {
  const { tap, onOpen } = await showCard();
  tap(tapped);
  // Can be checked right after the tap, since the card calls `onOpen` at once and puts off only
  // the marking as read.
  expect(onOpen).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('where no post opens, all pictures show in the list', async () => {
  const { screen, tap } = await showCard({}, false);
  // Without `onOpen` this expands the pictures in place, and the fifth one comes into view.
  tap('View more');
  await expect.element(screen.getByAltText('Lamp')).toBeVisible();
});

// Two taps give two events, one from the preview and one from the picture. With an address that is
// no web address, neither sends any.
test.each([
  { url: 'https://bread.example/oven', times: 2 },
  { url: 'javascript:alert(1)', times: 0 },
])('of a link preview and a picture at $url the host opens $times', async ({ url, times }) => {
  const openOnHost = listenTo('feed:onAttachmentClick');
  // The message must stay as it is, since `showCard` waits for the link in it.
  const { tap } = await showCard({
    metadata: { url, title: 'All about ovens' },
    attachments: [picture('Door', url)],
  });
  for (const name of ['All about ovens', 'Door']) tap(name);
  expect(openOnHost).toHaveBeenCalledTimes(times);
});
