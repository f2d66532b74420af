/*
 * Answers reads of one business, by its id, and of the switches, straight from the records. An
 * unknown id gets a 404.
 */
import { HttpResponse } from 'msw';
import { type HandlerSet, refuse, rest } from './rest';

export const businessHandlers: HandlerSet = ({ locations, switches }) => [
  rest.get('business/getBusiness/:id', ({ params }) => {
    const location = locations.find(({ businessId }) => businessId === params.id);
    return location ? HttpResponse.json(location) : refuse('BusinessNotFound', 404);
  }),
  rest.get('business/switches', () => HttpResponse.json(switches)),
];
