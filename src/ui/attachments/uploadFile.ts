import { failWhenStalled } from '../../core/platform/failWhenStalled';
import type { ApiClient } from '../../core/rest/ApiClient';
import type { UploadSource } from './attachmentRecords';
import { uploadKindOf } from './checkFile';
import { getFileExtension } from './fileNames';
import { MEDIA_HOST_URL, mediaHostSettings } from './mediaHost';
import type { UploadedFile } from './uploadedFiles';
import { noteUpload } from './uploadedHere';

interface UploadSignature {
  signature: string;
  timestamp: number | string;
  apiKey: string;
}

interface UploadOptions {
  uploadSource: string;
  /** Only people whom the server gives a signed address can open the file. */
  isPrivateFile?: boolean;
}

/** Sends a file to the media host, with a signature from our server. Fails when either of them refuses. */
export async function uploadFile(api: ApiClient, file: File, options: UploadOptions): Promise<UploadedFile> {
  const kind = uploadKindOf(file);
  const type = options.isPrivateFile ? 'private' : undefined;
  const format = kind === 'video' ? 'mp4' : undefined;
  const { signature, timestamp, apiKey } = await api.post<UploadSignature>('media/sign', {
    data: { type, format },
  });

  const form = new FormData();
  form.append('signature', signature);
  form.append('timestamp', String(timestamp));
  form.append('file', file);
  form.append('api_key', apiKey);
  if (format) form.append('format', format);
  if (type) form.append('type', type);

  // Not through the REST client: the media host must not see the session.
  const address = `${MEDIA_HOST_URL}v1_1/${mediaHostSettings.cloud_name}/${kind}/upload`;
  const answer = await sendForm(address, form);
  const place = answer.url ?? answer.public_id ?? answer.secure_url;
  if (!place) throw new Error('The media host has not taken the file');
  const uploaded = {
    ...answer,
    uploadSource: options.uploadSource as UploadSource,
    fileType: getFileExtension(place.split('/').at(-1) ?? ''),
  };
  noteUpload(uploaded, file);
  return uploaded;
}

/** Without `fetch`, which can't tell whether anything is still being sent. */
function sendForm(address: string, form: FormData) {
  return failWhenStalled(
    (reportProgress, signal) =>
      new Promise<Omit<UploadedFile, 'fileType'>>((resolve, reject) => {
        const request = new XMLHttpRequest();
        request.open('POST', address);
        request.responseType = 'json';
        signal.onabort = () => request.abort();
        request.upload.onprogress = reportProgress;
        request.onload = () =>
          request.status < 300 && request.response ? resolve(request.response) : reject();
        request.onerror = reject;
        request.onabort = reject;
        request.send(form);
      }),
  );
}
