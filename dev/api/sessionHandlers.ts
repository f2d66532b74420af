/*
 * Gives a known session its login data again.
 */
import { HttpResponse } from 'msw';
import { describeLogin } from '../records/people';
import { type HandlerSet, refuse, rest } from './rest';

export const sessionHandlers: HandlerSet = ({ people }) => [
  rest.get('authentication/relogin', ({ request }) => {
    // Unlike `findCaller`, this doesn't fall back on Luis: an id that nobody has must get the 401.
    const person = people.find(({ sessionId }) => sessionId === request.headers.get('sessionId'));
    return person ? HttpResponse.json(describeLogin(person)) : refuse('SessionExpired', 401);
  }),
];
