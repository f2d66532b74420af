import { HttpResponse } from 'msw';
import { drawPicture } from '../records/drawPicture';
import { type HandlerSet, rest } from './rest';

/** Every picture exists: it is drawn from its name, in whatever size the address asks for. */
export const mediaHandlers: HandlerSet = () => [
  rest.get('media/*', ({ request }) => {
    const name = decodeURIComponent(request.url.split('/').at(-1) ?? '');
    if (!name.endsWith('.svg')) return HttpResponse.text(`The content of ${name}`);
    const headers = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' };
    return new HttpResponse(drawPicture(name.replace('.svg', '')), { headers });
  }),
];
