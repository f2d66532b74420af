/*
 * Answers the employee search by looking for the text, regardless of case, in first name, last
 * name and title joined together.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';
import { describeUser } from '../../records/people';

export const engagementHandlers: HandlerSet = ({ people }) => [
  rest.get('engagement/queryByWorkerNameLocationTitle', ({ request }) => {
    const text = new URL(request.url).searchParams.get('searchString')?.toLowerCase() ?? '';
    const found = people.filter(({ firstName, lastName, title }) =>
      `${firstName} ${lastName} ${title}`.toLowerCase().includes(text),
    );
    // The matches come at once, without pages, so `total` equals the number of records.
    return HttpResponse.json({ _metadata: { total: found.length }, records: found.map(describeUser) });
  }),
];
