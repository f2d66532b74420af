import { type Attachment, UploadSource } from '../../../../ui/attachments/attachmentRecords';
import { toAttachments, toUploadedFiles, type UploadedFile } from '../../../../ui/attachments/uploadedFiles';

export interface SortedFiles {
  images: UploadedFile[];
  videos: UploadedFile[];
  attachedFiles: UploadedFile[];
}

/** Stored attachments by the form field that each belongs to. */
export function sortAttachments(attachments: Attachment[] = []): SortedFiles {
  const findFiles = (field: UploadSource) =>
    toUploadedFiles(attachments.filter((attachment) => findField(attachment) === field));
  return {
    images: findFiles(UploadSource.Images),
    videos: findFiles(UploadSource.Videos),
    attachedFiles: findFiles(UploadSource.AttachedFiles),
  };
}

/** The files of a form as the server stores them. */
export const joinAttachments = ({ images, videos, attachedFiles }: SortedFiles) =>
  toAttachments([...images, ...videos, ...attachedFiles]);

/** Old records don't say what a file was added as: there, its type tells. */
function findField({ uploadSource, mimeType }: Attachment) {
  if (uploadSource === UploadSource.Images || uploadSource === UploadSource.Videos) return uploadSource;
  if (uploadSource) return UploadSource.AttachedFiles;
  if (mimeType.startsWith('image')) return UploadSource.Images;
  return mimeType.startsWith('video') ? UploadSource.Videos : UploadSource.AttachedFiles;
}
