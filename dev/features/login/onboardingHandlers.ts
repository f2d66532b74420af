/*
 * Marks onboarding steps as done on the caller's own record, by the names that the request sends.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, rest } from '../../api/rest';

/** Keeps what a new worker is done with. */
export const onboardingHandlers: HandlerSet = (records) => [
  rest.post('worker/me/onboard', () => HttpResponse.json({})),
  rest.post<{ records: string[] }>('worker/dynamicOnboard', async ({ request }) => {
    const { records: names } = await request.clone().json();
    const caller = findCaller(records, request);
    // Names that aren't in the list are ignored, and a caller without a list stays without one.
    caller.onboarding = caller.onboarding?.map((item) =>
      names.includes(item.name) ? { name: item.name, onboarded: true } : item,
    );
    return HttpResponse.json({});
  }),
];
