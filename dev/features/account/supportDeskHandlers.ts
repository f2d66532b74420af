/*
 * Answers the support desk calls with fixed ids and options and stores nothing, so repeated calls
 * create no further users or tickets.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, rest } from '../../api/rest';

/** The support desk behind the server. Every select of its tickets offers the same options. */
export const supportDeskHandlers: HandlerSet = () => [
  rest.post('zendesk/create_or_update_user', () =>
    HttpResponse.json({ record: { user: { id: 71, organization_id: 7 } } }),
  ),
  rest.post('zendesk/upload', ({ request }) => {
    // Only the name in the query counts, not the body: "oven.png" gives "token-oven.png".
    const filename = new URL(request.url).searchParams.get('filename');
    return HttpResponse.json({ record: { token: `token-${filename}` } });
  }),
  rest.post('zendesk/create_ticket', () => HttpResponse.json({ ticket: { id: 4711 } })),
  rest.get('zendesk/custom-field/:id', () =>
    HttpResponse.json({ record: { ticket_field: { custom_field_options: OPTIONS } } }),
  ),
];

/**
 * Read when a request comes in, so it may stand below the handlers.
 */
const OPTIONS = [
  { value: 'question', name: 'Question', default: false },
  { value: 'problem', name: 'Problem', default: true },
];
