/*
 * Checks which groups the composer offers and keeps when the preferences don't mention groups and
 * only the business switches can tell. One test delays the switches while an announcement is
 * opened for editing, the other has the dynamic groups answered in two shapes.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { holdBack } from '../../../../../dev/api/holdBack';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { rest } from '../../../../../dev/api/rest';
import type { StandInApi } from '../../../../../dev/api/standInApi';
import { tap } from '../../../../../dev/api/tap';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { AnnouncementStandalone } from '../details/AnnouncementStandalone';
import { AnnouncementNewFormWithLoader } from './AnnouncementNewFormWithLoader';

/** Has the preferences say nothing of groups, so that only the switches tell which ones the business has. */
const leaveGroupsToSwitches = (api: StandInApi) =>
  api.override(rest.get('v1.1/messaging/preferences', () => HttpResponse.json({ record: {} })));

test('an edit keeps the role groups of an announcement, however late the switches answer', async () => {
  const { held, release } = holdBack();
  const roleGroupNames = [{ displayName: 'All: Baker' }];
  const { api, screen } = await renderInApp(
    <AnnouncementStandalone objectId="announcement-1" />,
    'dana',
    { themeName: 'console' },
    (given) => {
      leaveGroupsToSwitches(given);
      // Set before the app asks for it, so the stored announcement already carries a role group
      // that the edit could lose.
      Object.assign(given.records.announcements[0] ?? {}, { roleGroupNames });
      given.override(
        rest.get('business/switches', async () => {
          // Holds the switches back until the test has chosen Edit. A form built before that
          // answer would read its fields as if the business had no role groups.
          await held;
          return HttpResponse.json({ toggles: [{ name: 'FLCUseRoleGroups', enabled: true }] });
        }),
      );
    },
  );
  await tap(screen.getByRole('button', { name: 'More options' }));
  await tap(screen.getByRole('menuitem', { name: 'Edit' }));
  release();
  await expect.element(screen.getByText('All: Baker')).toBeVisible();
  dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.submit);
  // The announcement is also fetched under this path, so the method has to tell the saving call
  // apart.
  const isPut = ({ method, path }: { method: string; path: string }) =>
    method === 'PUT' && path.endsWith('announcement-1');
  // The role group must come back unchanged, and it mustn't turn up among the dynamic groups.
  await expect
    .poll(() => api.requests.find(isPut)?.body)
    .toMatchObject({ record: { roleGroupNames, dynamicUserGroups: [] } });
});

const groups = [{ id: 'g1', name: 'Early birds' }];

// The list of groups may come wrapped in "records" or bare, and both have to yield the same
// option.
test.each([{ answer: { records: groups } }, { answer: groups }])(
  'a business without role groups writes to its dynamic groups, answered as $answer',
  async ({ answer }) => {
    const { screen } = await renderInApp(<AnnouncementNewFormWithLoader />, 'dana', {}, (api) => {
      // No switch is set here, so the business counts as one without role groups.
      leaveGroupsToSwitches(api);
      api.override(rest.get('dynamicGroup/getDynamicUserGroupList', () => HttpResponse.json(answer)));
    });
    await screen.getByRole('combobox').fill('Early');
    await expect.element(screen.getByRole('option', { name: 'Early birds' })).toBeVisible();
  },
);
