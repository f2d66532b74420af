/*
 * Keeps uploaded files in memory and serves them again at the address that the upload's answer
 * gave. A screen asks for a signature, then posts the file with it; a later GET finds the file by
 * the id in the last but one part of its address. Without such an upload, the name's ending
 * decides between a clip, a drawn picture and a line of text.
 */
import { HttpResponse } from 'msw';
import { clip } from '../records/clip';
import { drawPicture } from '../records/drawPicture';
import { type HandlerSet, refuse, rest } from './rest';

/** Signs uploads, and plays the media host, which takes them and shows them again. */
export const mediaHandlers: HandlerSet = () => {
  // Belongs to one call of the handler set: each new API starts again at `upload-1`, without
  // files.
  const uploads = new Map<string, File>();
  return [
    rest.post('media/sign', () =>
      HttpResponse.json({ signature: 'signed', timestamp: Date.now(), apiKey: 'stand-in' }),
    ),
    rest.post('media/v1_1/:account/:kind/upload', async ({ request, params }) => {
      const form = await request.formData();
      const file = form.get('file');
      if (form.get('signature') !== 'signed' || !(file instanceof File))
        return refuse('InvalidSignature', 401);
      // Counting the entries gives unique ids as long as nothing is removed from the map.
      const id = `upload-${uploads.size + 1}`;
      // "menu.final.pdf" gives the name "menu.final" and the extension "pdf", as the first group
      // takes all it can. A name without a dot doesn't match: it stays whole, and `format` is left
      // out of the JSON.
      const [, name = file.name, extension = ''] = /^(.*)\.([^.]*)$/.exec(file.name) ?? [];
      const url = new URL(`/tavrin/media/${id}/${encodeURIComponent(file.name)}`, request.url).href;
      uploads.set(id, file);
      return HttpResponse.json({
        asset_id: id,
        public_id: id,
        url,
        secure_url: url,
        original_filename: name,
        resource_type: params.kind === 'auto' ? 'raw' : params.kind,
        format: extension || undefined,
        bytes: file.size,
      });
    }),
    rest.get('media/*', ({ request }) => {
      // Split before decoding, so that an encoded slash within a file name doesn't cut it in two.
      const [id = '', name = ''] = request.url.split('/').slice(-2).map(decodeURIComponent);
      const upload = uploads.get(id);
      if (upload) return new HttpResponse(upload, { headers: { 'Content-Type': upload.type } });
      if (name.endsWith('.webm')) return answerFile(Uint8Array.from(atob(clip), readByte), 'video/webm');
      // Every other picture exists: it is drawn from its name, in whatever size the address asks for.
      if (!/\.(svg|jpg)$/.test(name)) return HttpResponse.text(`The content of ${name}`);
      return answerFile(drawPicture(name.replace(/\.\w+$/, '')), 'image/svg+xml');
    }),
  ];
};

export interface SentAttachment {
  name: string;
  downloadUrl: string;
}

/** A new upload comes as its id at the media host. Readers get an address. */
export function storeAttachment(file: SentAttachment) {
  const { downloadUrl: id, name } = file;
  // A slash marks an address, which stays as it is. A bare id such as "upload-1" becomes an
  // address of the form that the GET handler above can take apart.
  if (id.includes('/')) return { objectId: id, ...file };
  return { ...file, objectId: id, downloadUrl: `/tavrin/media/${id}/${encodeURIComponent(name)}` };
}

function answerFile(content: BodyInit, type: string) {
  return new HttpResponse(content, { headers: { 'Content-Type': type, 'Cache-Control': 'max-age=3600' } });
}

const readByte = (letter: string) => letter.charCodeAt(0);
