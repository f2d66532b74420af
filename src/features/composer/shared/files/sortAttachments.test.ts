/*
 * Sends one attachment through `sortAttachments` and back through `joinAttachments`, and checks
 * both the field it lands in and the record that comes out.
 */
import { expect, test } from 'vitest';
import type { Attachment, UploadSource } from '../../../../ui/attachments/attachmentRecords';
import { joinAttachments, sortAttachments } from './sortAttachments';

// A source that is set wins over the type: a PNG added under `attachedFiles` stays there. Only a
// null source lets the type decide.
test.each([
  { uploadSource: 'images', mimeType: 'image/png', field: 'images' },
  { uploadSource: 'videos', mimeType: 'video/mp4', field: 'videos' },
  { uploadSource: 'attachedFiles', mimeType: 'image/png', field: 'attachedFiles' },
  { uploadSource: 'attachments', mimeType: 'application/pdf', field: 'attachedFiles' },
  { uploadSource: null, mimeType: 'image/png', field: 'images' },
  { uploadSource: null, mimeType: 'video/mp4', field: 'videos' },
  { uploadSource: null, mimeType: 'text/plain', field: 'attachedFiles' },
  // Null in the record, which the screens read as empty.
  { uploadSource: 'images', mimeType: '', field: 'images' },
])('$mimeType from $uploadSource is edited under $field, and stored as it was', ({ field, ...stored }) => {
  const attachment: Attachment = {
    ...stored,
    name: 'pier.at.night.x',
    size: 7,
    downloadUrl: 'pier',
    content: 'The pier',
    uploadSource: stored.uploadSource as UploadSource,
  };
  // The file name has several dots, so the round trip also shows that splitting off an ending
  // loses nothing.
  const files = sortAttachments([attachment]);
  // `[field]` comes last and replaces one of the empty lists, so the other two must stay empty.
  expect(files).toMatchObject({ images: [], videos: [], attachedFiles: [], [field]: [{ bytes: 7 }] });
  expect(joinAttachments(files)).toEqual([{ ...attachment, mimeType: stored.mimeType || null }]);
});
