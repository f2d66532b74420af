import type { UploadedFile } from '../../../ui/attachments/uploadedFiles';

/** The part of a composer's form that its shared pieces read and write. They find the form through its context. */
export interface ComposerFields {
  /** Stays the same until the text has been sent, also in a draft that comes back: each try means the same text. */
  draftId: string;
  /** HTML. */
  message: string;
  images: UploadedFile[];
  videos: UploadedFile[];
  attachedFiles: UploadedFile[];
  /** In UTC, without saying so: 2027-03-09T16:30. A past one tells when the text went out. */
  deliveryDate: string | null;
  expiryDate: string | null;
}

/** The field whose error says what is wrong with the last files that were chosen, of whatever kind. */
export const FILE_PROBLEM = 'attachedFiles';

/** What a person has changed, for `setValue`. */
export const CHANGED = { shouldDirty: true } as const;
