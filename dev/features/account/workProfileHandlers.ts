/*
 * Answers the request for the person's work profile with the pending engagements from the records.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';

export const workProfileHandlers: HandlerSet = (records) => [
  rest.get('user/tavrinprofileDetails/me', () =>
    HttpResponse.json({ engagementStatusAndDetails: records.pendingEngagements }),
  ),
];
