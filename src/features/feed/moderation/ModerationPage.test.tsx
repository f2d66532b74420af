import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import type { StoredReport } from '../../../../dev/features/performance/reports';
import { ModerationPage } from './ModerationPage';

const open = (prepare?: (api: StandInApi) => void) =>
  renderInApp(<ModerationPage />, 'dana', { themeName: 'console' }, prepare);

test('each click on a column makes it the most important one, the other way round', async () => {
  // Gathers the sort order of each search, with its repeated `sort` parameters joined by spaces.
  const sorts: string[] = [];
  const { screen } = await open((api) =>
    api.override(
      rest.get('v1/moderation/reports/search', ({ request }) => {
        sorts.push(new URL(request.url).searchParams.getAll('sort').join(' '));
      }),
    ),
  );
  // The first click on the column has to ask for "asc" and the second for "desc". The three other
  // columns keep their order and direction behind it.
  for (const direction of ['asc', 'desc']) {
    await userEvent.click(screen.getByRole('button', { name: 'Reports' }));
    await expect
      .poll(() => sorts.at(-1))
      .toBe(`reportCount,${direction} reportStatus,desc type,desc reportCreatedDate,desc`);
  }
});

test('an answer to an earlier search comes too late', async () => {
  const { held, release } = holdBack();
  const { api, screen } = await open((api) =>
    api.override(
      rest.get('v1/moderation/reports/search', async ({ request }) => {
        // Holds back the search for Sam alone, so that the one for Jonas can overtake it.
        if (request.url.includes('searchText=Sam')) await held;
      }),
    ),
  );
  const field = screen.getByRole('textbox', { name: 'Search for posts or comments' });
  await userEvent.fill(field, 'Sam');
  // Without this wait, the field could change before any search for Sam has gone out, and no late
  // answer would exist.
  await expect.poll(() => api.requests.at(-1)?.query.searchText).toBe('Sam');
  await userEvent.fill(field, 'Jonas');
  const jonas = screen.getByRole('button', { name: 'Jonas Keller' });
  await expect.poll(() => api.requests.at(-1)?.query.searchText).toBe('Jonas');
  // At this point the search for Jonas has been sent, so the answer for Sam is outdated whenever
  // it arrives.
  release();
  await expect.element(jonas).toBeVisible();
  await expect.element(screen.getByText('1 result')).toBeInTheDocument();
  await expect.element(screen.getByRole('button', { name: 'Sam Lockhart' })).not.toBeInTheDocument();
});

test('what could not be hidden is still pending, and the next try leaves no word of the first', async () => {
  // Requests to hide something fail with a 500 until the conditions are emptied below.
  const { api, screen } = await open((server) => server.conditions.push('500@/hide'));
  await userEvent.click(screen.getByRole('button', { name: 'Jonas Keller' }));
  const hide = screen.getByRole('button', { name: 'Hide', exact: true });
  const row = screen.getByRole('row', { name: 'Jonas Keller' });
  await userEvent.click(hide);
  await expect.element(screen.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect.element(row).toHaveTextContent('Pending review');

  api.conditions = [];
  await userEvent.click(hide);
  await expect.element(screen.getByText('Review complete. The post is hidden.')).toBeVisible();
  // The text matches in part, so this covers the whole message that was shown above.
  await expect.element(screen.getByText('Something went wrong')).not.toBeInTheDocument();
  await expect.element(row).toHaveTextContent('Reviewed');
});

test('a report on something without an author can be judged like any other', async () => {
  const { screen } = await open((api) => {
    // The empty `item` leaves the report without an author, and its button shows a dash instead of
    // a name.
    const records = api.records.reports.slice(0, 1).map((report) => ({ ...report, item: {} }));
    // The counts have to fit the single record that the answer holds.
    const _metadata = { page: 0, pageCount: 1, total: 1 };
    api.override(rest.get('v1/moderation/reports/search', () => Response.json({ _metadata, records })));
  });
  await userEvent.click(screen.getByRole('button', { name: '–' }));
  await expect.element(screen.getByRole('button', { name: 'Hide', exact: true })).toBeVisible();
});

test('whoever has judged a whole page goes on with the first of those that still wait', async () => {
  const { api, screen } = await open((server) => {
    const [report] = server.records.reports as [StoredReport];
    // Makes 25 reports out of one, each with its own id and author: a full page of 20 and five
    // more. The full stop ends the number in a name, so that "Worker 2." is not found within
    // "Worker 20.".
    server.records.reports = Array.from({ length: 25 }, (_, index) => ({
      ...report,
      messageId: `message-${index + 1}`,
      item: { author: { id: `${index + 1}`, displayName: `Worker ${index + 1}.` } },
    }));
  });
  await expect.element(screen.getByRole('button', { name: 'Worker 20.' })).toBeInTheDocument();
  // Closes the whole first page behind the page's back. That leaves 25 - 20 = 5 pending reports,
  // too few for a second page, yet the pager still offers one. The click on it must lead to
  // workers 21 to 25, not to an empty table.
  for (const report of api.records.reports.slice(0, 20)) report.status = 'Closed';
  await userEvent.click(screen.getByRole('button', { name: '2', exact: true }));
  await expect.element(screen.getByRole('button', { name: 'Worker 21.' })).toBeInViewport();
  expect(screen.getByRole('button', { name: /^Worker/ }).elements()).toHaveLength(5);
});

test('a report that somebody reads stays open when they look again later, and others have judged it', async () => {
  const { api, screen } = await open();
  await userEvent.click(screen.getByRole('button', { name: 'Jonas Keller' }));
  const panel = screen.getByRole('dialog');
  await expect.element(panel.getByRole('button', { name: 'Hide', exact: true })).toBeVisible();
  // Only the server's records change here; the page learns of it with its next search.
  for (const report of api.records.reports) report.status = 'Closed';
  comeBackAfter(3_600_000);
  // The missing row proves that the new answer has arrived. Only then does the check that the
  // panel is still open mean anything.
  await expect.element(screen.getByRole('row', { name: 'Jonas Keller' })).not.toBeInTheDocument();
  await expect.element(panel).toBeVisible();
});
