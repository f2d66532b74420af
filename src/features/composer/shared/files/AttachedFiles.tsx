/*
 * Shows the files that the form holds, and takes one out again when its remove button is pressed.
 * Pictures and videos share one block of thumbnails, while the other files follow as boxes with a
 * name and a size. The lists come from `useFiles`, and a removal goes back through `setValue`,
 * which makes them render anew.
 */
import { useFormContext } from 'react-hook-form';
import { Files } from '../../../../ui/attachments/AttachedFilesPreview';
import { AttachmentBox } from '../../../../ui/attachments/AttachmentBox';
import { joinFileName } from '../../../../ui/attachments/fileNames';
import { MediaThumbnail } from '../../../../ui/attachments/MediaThumbnail';
import type { UploadedFile } from '../../../../ui/attachments/uploadedFiles';
import { findPicture } from '../../../../ui/attachments/uploadedHere';
import { FormErrorText } from '../../../../ui/feedback/FormErrorText';
import { formatFileSize } from '../../../../ui/text/formatFileSize';
import { CHANGED, type ComposerFields, FILE_PROBLEM } from '../composerFields';
import { useFiles } from './useFiles';

/** What is attached, and why a file could not be. */
export function AttachedFiles() {
  const { setValue, clearErrors, formState } = useFormContext<ComposerFields>();
  const { images, videos, attachedFiles } = useFiles();

  // Each file remembers the field that it came from, so that `remove` writes to the right list
  // even after pictures and videos have been joined.
  function listFiles(field: 'images' | 'videos' | 'attachedFiles', files: UploadedFile[]) {
    // The key is the first of the three that is neither null nor undefined.
    return files.map((file) => ({
      file,
      key: file.asset_id ?? file.secure_url ?? file.original_filename,
      name: joinFileName(file.original_filename, file.fileType),
      isVideo: field === 'videos',
      remove() {
        // Compares the objects themselves and not their names: of two files called "pier.png",
        // only the one that was pressed goes.
        const rest = files.filter((other) => other !== file);
        // The form has one error for files of whatever kind, so removing a picture also clears a
        // message about a video.
        clearErrors(FILE_PROBLEM);
        setValue(field, rest, CHANGED);
      },
    }));
  }

  // Pictures come before videos, whatever the order in which they were added.
  const media = [...listFiles('images', images), ...listFiles('videos', videos)];
  return (
    <>
      <FormErrorText error={formState.errors[FILE_PROBLEM] as { message?: string }} />
      {media.length > 0 && (
        // In a single row, a phone would show four of ten, and no sign of the others.
        <Files data-inline style={{ flexWrap: 'wrap' }}>
          {media.map(({ key, file, name, isVideo, remove }) => (
            <MediaThumbnail
              key={key}
              source={findPicture(file)}
              name={name}
              isVideo={isVideo}
              onRemove={remove}
            />
          ))}
        </Files>
      )}
      {listFiles('attachedFiles', attachedFiles).map(({ key, file, remove }) => (
        <AttachmentBox
          key={key}
          type={file.fileType}
          name={file.original_filename}
          size={formatFileSize(file.bytes)}
          onRemove={remove}
        />
      ))}
    </>
  );
}
