/*
 * Checks that an announcement survives being read into form fields and written back without a
 * change. The cases cover both kinds of groups, an announcement that is already published, and a
 * record that has nothing but its id.
 */
import { expect, test } from 'vitest';
import { PostStatus } from '../../../content/api/contentRecords';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { readAnnouncementFields, writeAnnouncement } from './announcementFields';

const roleGroup = { displayName: 'All: Baker' };
const dynamicGroup = { displayName: 'Ovens' };
/**
 * The message holds a bare host name on purpose: an unchanged message has to skip `linkify` and
 * come back exactly as stored.
 */
const stored: TargetedAnnouncement = {
  objectId: 'a',
  title: 'Oven',
  message: '<p>It is at oven.example</p>\n',
  status: PostStatus.Scheduled,
  deliveryDate: '2099-07-01T07:30:00.000Z',
  expiryDate: '2099-08-01T07:30',
  enableReactions: false,
  individualRecipients: [{ id: 'luis', displayName: 'Luis' }],
  roleGroupNames: [roleGroup],
  dynamicUserGroups: [dynamicGroup],
};
/**
 * Opens and saves in one step, as if nobody had touched the form.
 */
const edit = (announcement: TargetedAnnouncement, hasRoleGroups = true) =>
  writeAnnouncement(readAnnouncementFields(announcement, hasRoleGroups), announcement);

test.each([
  { hasRoleGroups: true, chosen: 'roleGroupNames', kept: { dynamicUserGroups: [dynamicGroup] } },
  { hasRoleGroups: false, chosen: 'dynamicUserGroups', kept: { roleGroupNames: [roleGroup] } },
])(
  'with role groups $hasRoleGroups, $chosen are edited, and the others stay',
  ({ hasRoleGroups, ...groups }) => {
    // The delivery date loses its seconds and zone on the way, from `07:30:00.000Z` to `07:30`,
    // while the expiry date has the short form already.
    const record = edit(stored, hasRoleGroups);
    expect(record).toMatchObject({
      ...groups.kept,
      message: stored.message,
      deliveryDate: '2099-07-01T07:30',
      expiryDate: '2099-08-01T07:30',
      enableReactions: false,
      individualRecipients: [{ id: 'luis', displayName: 'Luis' }],
    });
    // Role groups carry the mark `dynamicGroup` as well, since `readRecipients` gives it to
    // whichever kind was chosen.
    expect(record).toHaveProperty([groups.chosen, 0, 'optionType'], 'dynamicGroup');
  },
);

test('what is out already is not planned again, and a record without fields can be edited', () => {
  expect(edit({ ...stored, status: PostStatus.Published })).toMatchObject({
    status: 'Published',
    deliveryDate: null,
  });
  expect(edit({ objectId: 'b' })).toMatchObject({
    title: '',
    deliveryDate: null,
    individualRecipients: [],
    attachments: [],
  });
});
