/*
 * Renders the menu alone, with hand-made contexts and an empty store, and compares the offered
 * actions for different viewers. Each case varies the viewer, one permission or the fields of the
 * post.
 */
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { tap } from '../../../../dev/api/tap';
import {
  type MessagingPreferences,
  MessagingPreferencesContext,
} from '../../../core/messaging/MessagingPreferencesContext';
import { AppContext, type AppContextValue } from '../../../core/session/AppContext';
import { createStore } from '../../../shell/store/createStore';
import { ThemeProviders } from '../../../ui/theme/ThemeProviders';
import type { Post } from '../api/postRecords';
import { PostActionsMenu } from './PostActionsMenu';

/**
 * Moderation is on in every case, so a missing report action comes from the viewer and not from
 * this setting.
 */
const preferences = { isModerationEnabled: () => true } as MessagingPreferences;

// A case without a viewer is a reader, who is not the author. The empty poll is enough to take
// away editing and muting, since the menu only asks whether there is one.
test.each([
  { who: 'its author', viewer: 'author', offered: ['Edit', 'Delete', 'Mute notifications'] },
  { who: 'the author of a poll', viewer: 'author', fields: { poll: {} }, offered: ['Delete'] },
  { who: 'a reader', offered: ['Report post', 'Mute notifications'] },
  { who: 'somebody who may only look', permission: 'tavrin.readonly', offered: ['Mute notifications'] },
  {
    who: 'somebody who may delete',
    permission: 'deleteOther.post',
    offered: ['Report post', 'Delete', 'Mute notifications'],
  },
])('a post offers $who: $offered', async ({ viewer = 'reader', permission, fields, offered }) => {
  const context = {
    appState: { profile: { memberId: viewer } },
    // At most one permission is granted. Where a case names none, this compares with undefined and
    // refuses every name.
    hasPermission: (name: string) => name === permission,
  } as unknown as AppContextValue;
  const post = { objectId: 'post', sender: { id: 'author' }, following: true, ...fields } as Post;
  const screen = await render(
    <AppContext value={context}>
      <Provider store={createStore({})}>
        <ThemeProviders>
          <MessagingPreferencesContext value={preferences}>
            <PostActionsMenu post={post} />
          </MessagingPreferencesContext>
        </ThemeProviders>
      </Provider>
    </AppContext>,
  );
  await tap(screen.getByRole('button', { name: 'More options' }));
  await expect.element(screen.getByRole('menu')).toBeVisible();
  const items = screen.getByRole('menuitem').elements();
  // The lists must match in full and in order, so an extra action fails as well as a missing one.
  expect(items.map(({ textContent }) => textContent?.trim())).toEqual(offered);
});
