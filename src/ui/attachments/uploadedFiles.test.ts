/*
 * Takes one stored attachment through `toUploadedFiles` and back through `toAttachments`, and
 * checks that at most its address changes on the way.
 */
import { expect, test } from 'vitest';
import { UploadSource } from './attachmentRecords';
import { toAttachments, toUploadedFiles } from './uploadedFiles';

// 'plan' has no '?', so the whole text is read as a query, yields no `public_id` and stays as it
// is.
test.each([
  { given: 'plan', downloadUrl: 'plan' },
  { given: 'https://media.test/get?public_id=a%2Fplan&key=1', downloadUrl: 'a/plan' },
  { given: 'https://media.test/plan.pdf', downloadUrl: 'https://media.test/plan.pdf' },
])('an attachment at $given is stored again at $downloadUrl, else as it was', ({ given, downloadUrl }) => {
  const attachment = {
    name: 'report.final.pdf',
    size: 5,
    mimeType: 'application/pdf',
    uploadSource: UploadSource.AttachedFiles,
  };
  const files = toUploadedFiles([{ ...attachment, downloadUrl: given, objectId: 'a1' }]);
  // Only the last dot parts the name from its extension.
  expect(files[0]).toMatchObject({ asset_id: 'a1', original_filename: 'report.final', fileType: 'pdf' });
  expect(toAttachments(files)).toEqual([{ ...attachment, downloadUrl }]);
});
