/*
 * Checks the announcement and participant reducers as plain functions, without a store. The
 * announcement cases build on one prepared state, and each compares the result of an action with
 * the records or the order of ids that should come out.
 */
import { expect, test } from 'vitest';
import {
  addAnnouncements,
  initialAnnouncements,
  reduceAnnouncements,
  removeAnnouncementEntity,
  setAnnouncementAcknowledged,
  setAnnouncementReaction,
  setAnnouncementRead,
  setAnnouncements,
  updateAnnouncementEntity,
} from './announcementsState';
import { initialParticipants, reduceParticipants, setParticipants } from './participantsState';

const page = { page: 0, pageCount: 2, total: 2 };
const first = { objectId: 'a', title: 'Oven', reactionCount: 4, acknowledgementCount: 1, readCount: 1 };
/**
 * Several cases start from this state, so they hold only while the reducer returns a new state and
 * leaves this one as it was.
 */
const shown = reduceAnnouncements(initialAnnouncements, setAnnouncements(page, ['a'], { a: first }));

// The counts move by one from those of `first`: a reaction takes 4 to 5, null takes 4 to 3.
test.each([
  { action: setAnnouncementReaction('a', 'Like'), changes: { reaction: 'Like', reactionCount: 5 } },
  { action: setAnnouncementReaction('a', null), changes: { reaction: null, reactionCount: 3 } },
  {
    action: setAnnouncementAcknowledged('a', true),
    changes: { acknowledged: true, acknowledgementCount: 2 },
  },
  { action: setAnnouncementRead('a', true), changes: { read: true, readCount: 2 } },
  { action: updateAnnouncementEntity('a', { hidden: true }), changes: { hidden: true } },
])('$action.type changes an announcement and keeps the rest of it', ({ action, changes }) => {
  expect(reduceAnnouncements(shown, action).entities.a).toEqual({ ...first, ...changes });
});

test('a later page of announcements follows the first, and a new search starts the list anew', () => {
  const both = reduceAnnouncements(shown, addAnnouncements(page, ['b'], { b: { objectId: 'b' } }));
  expect(both.list).toEqual(['a', 'b']);
  // The new search returns only 'b', which was already loaded. It must stand alone in the list and
  // not be added a second time.
  const searched = reduceAnnouncements(both, setAnnouncements(page, ['b'], { b: { objectId: 'b' } }));
  expect(searched.list).toEqual(['b']);
  // This starts from `both` again, not from the search, so 'a' is still there to be removed.
  expect(reduceAnnouncements(both, removeAnnouncementEntity('a'))).toMatchObject({
    list: ['b'],
    entities: { b: { objectId: 'b' } },
  });
});

test('the people of one conversation stay when those of another come', () => {
  const one = reduceParticipants(initialParticipants, setParticipants('one', ['1'], { 1: { id: '1' } }));
  const two = reduceParticipants(one, setParticipants('two', ['2'], { 2: { id: '2' } }));
  expect(two).toEqual({
    channels: { one: { list: ['1'] }, two: { list: ['2'] } },
    entities: { 1: { id: '1' }, 2: { id: '2' } },
  });
});
