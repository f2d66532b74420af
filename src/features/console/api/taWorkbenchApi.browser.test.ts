/*
 * Follows the timesheet search of the workbench from the dispatch to the state it leaves. The
 * server of startSearching holds each search back until `answer` has been called with the same
 * words, so a test decides in which order answers arrive. A test awaits the promise of a search
 * before it reads the state, as the state is settled only then.
 */
import { HttpResponse } from 'msw';
import { expect, test, vi } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startTestSession } from '../../../../dev/api/startTestSession';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { selectTaWorkbench } from '../state/taWorkbenchSlice';
import { taWorkbenchApi } from './taWorkbenchApi';

/**
 * Stands at the top level of a good answer but inside `record` in a refused one, and the state
 * must pick it up from both.
 */
const understood = { canonicalForm: 'hours > 40', naturalLanguage: 'over 40 hours', chatId: 'chat' };

test('the state of the workbench follows the latest search, and keeps what the server has understood', async () => {
  const { store, search, answer } = startSearching();
  // Not awaited, so this search is still open when the next one starts.
  const overtaken = search('slow');
  answer('fast', { ...understood, timesheetWorkbenchApis: [{}], totalRecords: 1 });
  await search('fast');
  // The older search is answered last, and with no timesheets. If the state took this answer, the
  // one found by `fast` would be gone.
  answer('slow', { timesheetWorkbenchApis: [] });
  await overtaken;
  expect(selectTaWorkbench(store.getState())).toMatchObject({
    search: { isLoading: false, isSearchSuccessful: true, error: null },
    timesheets: [{}],
    searchParams: { searchText: 'fast', chatId: 'chat', canonicalForm: 'hours > 40' },
    paginationData: { shownItems: '1-1' },
  });

  // A refusal empties the timesheets and shows the server's error, yet what the server understood
  // of the words is kept.
  answer('odd', { record: { ...understood, error: 'Too many timesheets' } }, 400);
  await search('odd');
  expect(selectTaWorkbench(store.getState())).toMatchObject({
    search: { isLoading: false, isSearchSuccessful: false, error: 'Too many timesheets' },
    timesheets: [],
    searchParams: { searchText: 'odd', naturalLanguage: 'over 40 hours' },
  });
});

test('a search that the server refuses to this session ends it', async () => {
  const { session, search, answer } = startSearching();
  answer('mine', {}, 401);
  await search('mine');
  expect(session.getState().sessionId).toBeFalsy();
});

/** A store whose searches wait until the test answers them, by their words. */
function startSearching() {
  const api = startStandInApi();
  const session = startTestSession({ sessionId: 'mine' });
  const store = createStore(session.getState(), session.calls);
  // Keyed by the search text. Answers are not removed, so a second search with the same words in
  // one test would not wait.
  const answers = new Map<string, Response>();
  api.override(
    rest.post<{ record: { searchText: string } }>('ta/workbench/searchTimesheet', async ({ request }) => {
      const { searchText } = (await request.json()).record;
      // Asks the map again and again until the answer is there, so `answer` may be called before
      // the search or after it. Without an answer the wait fails after 30 seconds.
      return vi.waitUntil(() => answers.get(searchText), { timeout: 30_000 });
    }),
  );
  // Read once, before any search. Each search thus starts from the first parameters and differs
  // only in its text, not in what earlier answers added.
  const params = selectTaWorkbench(store.getState()).searchParams;
  return {
    session,
    store,
    answer: (searchText: string, body: object, status = 200) =>
      answers.set(searchText, HttpResponse.json(body, { status })),
    search: (searchText: string) =>
      store.dispatch(taWorkbenchApi.endpoints.search.initiate({ ...params, searchText })),
  };
}
