/*
 * Checks how the announcements reducer merges, counts and orders. Each test replays real actions
 * from the initial state through `reduce`, with no store, and looks at the resulting entities or
 * list.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import {
  addAnnouncements,
  announcementsSlice,
  setAnnouncementAcknowledged,
  setAnnouncementReaction,
  setAnnouncementRead,
  setAnnouncements,
  updateAnnouncement,
} from './announcementsState';

const meta = { page: 0, pageCount: 2, total: 2 };
const first = { objectId: 'a', title: 'Oven', reactionCount: 4, acknowledgementCount: 1, readCount: 1 };
const firstPage = { meta, list: ['a'], entities: { a: first } };
const secondPage = { meta, list: ['b'], entities: { b: { objectId: 'b' } } };

/**
 * The slice reducer has the shape of an array reducer, state first and action second, so the
 * actions apply from left to right.
 */
const reduce = (...actions: UnknownAction[]) =>
  actions.reduce(announcementsSlice.reducer, announcementsSlice.getInitialState());

// The counts start at 4, 1 and 1, so each change should add exactly one. The last case loads the
// same announcement again with little but `read`, and its title and counts must survive that.
test.each([
  {
    action: setAnnouncementReaction({ id: 'a', reaction: 'Like' }),
    changes: { reaction: 'Like', reactionCount: 5 },
  },
  { action: setAnnouncementAcknowledged('a'), changes: { acknowledged: true, acknowledgementCount: 2 } },
  { action: setAnnouncementRead('a'), changes: { read: true, readCount: 2 } },
  { action: updateAnnouncement({ id: 'a', changes: { hidden: true } }), changes: { hidden: true } },
  {
    action: setAnnouncements({ ...firstPage, entities: { a: { objectId: 'a', read: true } } }),
    changes: { read: true },
  },
])('$action.type changes an announcement and keeps the rest of it', ({ action, changes }) => {
  expect(reduce(setAnnouncements(firstPage), action).entities.a).toEqual({ ...first, ...changes });
});

test('a like counts once, and so does taking it back', () => {
  // A second like finds the reaction already set and changes nothing: 4, 5, 5. Like, unlike,
  // unlike gives 5, 4, 4.
  const like = setAnnouncementReaction({ id: 'a', reaction: 'Like' });
  const unlike = setAnnouncementReaction({ id: 'a', reaction: null });
  const countAfter = (...actions: UnknownAction[]) =>
    reduce(setAnnouncements(firstPage), ...actions).entities.a?.reactionCount;
  expect([countAfter(like, like), countAfter(like, unlike, unlike)]).toEqual([5, 4]);
});

test('a later page of announcements follows the first, and a new search starts the list anew', () => {
  const pages = [setAnnouncements(firstPage), addAnnouncements(secondPage)];
  expect(reduce(...pages).list).toEqual(['a', 'b']);
  // Only the list starts anew: the reducer still keeps the entity `a`, though its id is no longer
  // listed.
  expect(reduce(...pages, setAnnouncements(secondPage)).list).toEqual(['b']);
});
