import { readRecords } from '../../core/rest/readRecords';

/** The form field that a file was added under. It is stored with the file. */
export enum UploadSource {
  Images = 'images',
  Videos = 'videos',
  AttachedFiles = 'attachedFiles',
  Attachments = 'attachments',
}

/** A file as the server takes and returns it. */
export interface Attachment {
  name: string;
  /** In bytes. */
  size: number;
  mimeType: string;
  /** A full address; of a new upload the media host's public id. */
  downloadUrl?: string;
  /** Null on old records: their `mimeType` tells what they are. */
  uploadSource?: UploadSource | null;
  /** Describes a picture to those who can't see it. */
  content?: string;
  /** Absent until the server has stored the file. */
  objectId?: string;
}

/** Attachments as an answer holds them, with empty fields for what is missing. */
export const readAttachments = (files: Attachment[] | null | undefined) =>
  readRecords(Array.isArray(files) ? files : [], {
    name: '',
    size: 0,
    mimeType: '',
    downloadUrl: '',
    uploadSource: null,
  });
