import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { feedbackFormApi } from './feedbackFormApi';

test('one failed upload fails them all, and none means no request', async () => {
  const api = startStandInApi();
  const upload = (...names: string[]) =>
    createStore({}).dispatch(
      feedbackFormApi.endpoints.uploadAttachments.initiate(names.map((name) => new File(['x'], name))),
    );
  expect((await upload()).data).toEqual([]);
  expect(api.requests).toHaveLength(0);
  expect((await upload('a b.png', 'c.png')).data).toEqual(['token-a b.png', 'token-c.png']);
  // Refuses only the address that ends in c.png. In the last call it stands between two other
  // files, so its 413 has to come out wherever it is in the list.
  api.override(
    rest.post('zendesk/upload', ({ request }) =>
      request.url.endsWith('c.png') ? HttpResponse.json({}, { status: 413 }) : undefined,
    ),
  );
  expect((await upload('a.png', 'c.png', 'd.png')).error).toMatchObject({ status: 413 });
});
