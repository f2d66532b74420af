import { AttachmentBox } from '../../../../ui/attachments/AttachmentBox';
import { type Attachment, UploadSource } from '../../../../ui/attachments/attachmentRecords';
import { getFileBaseName, getFileExtension } from '../../../../ui/attachments/fileNames';
import { formatFileSize } from '../../../../ui/text/formatFileSize';

/** The attachments that don't show as pictures. */
export function PostFiles({ attachments = [] }: { attachments?: Attachment[] }) {
  return attachments
    .filter(isFile)
    .map(({ name, size, mimeType, downloadUrl }) => (
      <AttachmentBox
        key={`${name}${size}`}
        type={getFileExtension(name)}
        name={getFileBaseName(name)}
        size={size ? formatFileSize(size) : ''}
        mimeType={mimeType}
        url={downloadUrl}
      />
    ));
}

/** Old records don't say what a file was added as: there, its type tells. */
function isFile({ uploadSource, mimeType }: Attachment) {
  return uploadSource === null ? mimeType.includes('pdf') : uploadSource === UploadSource.AttachedFiles;
}
