import type { Attachment, UploadSource } from './attachmentRecords';
import { getFileBaseName, getFileExtension, joinFileName } from './fileNames';

/** A file at the media host, with the fields of its answer that we read. Lists tell files apart by `asset_id`. */
export interface UploadedFile {
  secure_url?: string;
  url?: string;
  public_id?: string;
  asset_id?: string;
  /** Without its extension. */
  original_filename: string;
  resource_type: string;
  /** Absent for files that are neither pictures nor videos. */
  format?: string;
  bytes: number;
  /** The extension. */
  fileType: string;
  uploadSource?: UploadSource | null;
  /** Describes a stored picture to those who can't see it. */
  content?: string;
}

/** An attachment as it goes to the server. Old records have no type, and are stored again without one. */
type SentAttachment = Omit<Attachment, 'mimeType'> & { mimeType: string | null };

/** New uploads as the server stores them. */
export function toAttachments(files: UploadedFile[]): SentAttachment[] {
  return files.map((file) => ({
    size: file.bytes,
    name: joinFileName(file.original_filename, file.fileType),
    downloadUrl: extractPublicId(file.public_id ?? file.secure_url ?? ''),
    mimeType: [file.resource_type, file.format ?? file.fileType].filter(Boolean).join('/') || null,
    uploadSource: file.uploadSource,
    content: file.content,
  }));
}

/** Stored attachments in the form of new uploads, so that an editor shows both in one list. */
export function toUploadedFiles(attachments: Attachment[] = []): UploadedFile[] {
  return attachments.map(({ downloadUrl, objectId, name, mimeType, size, uploadSource, content }) => {
    const [resourceType = '', ...format] = mimeType.split('/');
    return {
      secure_url: downloadUrl,
      asset_id: objectId,
      original_filename: getFileBaseName(name),
      resource_type: resourceType,
      format: format.join('/'),
      bytes: size,
      uploadSource,
      fileType: getFileExtension(name),
      content,
    };
  });
}

/** The media host's id of a file, from an address that carries it in its query; any other text stays as it is. */
export function extractPublicId(address: string): string {
  const query = address.slice(address.indexOf('?') + 1);
  return new URLSearchParams(query).get('public_id') ?? address;
}
