import styled from '@emotion/styled';
import { formatFileSize } from '../text/formatFileSize';
import { AttachmentBox } from './AttachmentBox';
import { getFileBaseName, getFileExtension } from './fileNames';
import { MediaThumbnail } from './MediaThumbnail';

interface AttachedFilesPreviewProps {
  /** Chosen on the device, not uploaded. */
  files: File[];
  onRemove: (file: File) => void;
  /** One row that scrolls sideways, instead of a line for each file. */
  inline?: boolean;
  /** Pictures and videos look like other files. */
  allAsAttached?: boolean;
}

/** What somebody is about to send: pictures and videos first, then other files. */
export function AttachedFilesPreview({
  files,
  onRemove,
  inline = true,
  allAsAttached,
}: AttachedFilesPreviewProps) {
  const isMedia = (file: File) => !allAsAttached && /^(image|video)\//.test(file.type);
  const media = files.filter(isMedia);
  const others = files.filter((file) => !isMedia(file));
  return (
    <>
      {media.length > 0 && (
        <Files data-inline={inline}>
          {media.map((file) => (
            <MediaThumbnail
              key={keyOf(file)}
              source={file}
              name={file.name}
              isVideo={!file.type.startsWith('image')}
              onRemove={() => onRemove(file)}
            />
          ))}
        </Files>
      )}
      {others.length > 0 && (
        <Files data-inline={inline}>
          {others.map((file) => (
            <AttachmentBox
              key={keyOf(file)}
              type={getFileExtension(file.name)}
              name={getFileBaseName(file.name)}
              size={formatFileSize(file.size)}
              onRemove={() => onRemove(file)}
            />
          ))}
        </Files>
      )}
    </>
  );
}

const keys = new WeakMap<File, number>();
let keyCount = 0;

/** Names are no keys: two files may have the same one, and a file may have been chosen twice. */
function keyOf(file: File) {
  const key = keys.get(file) ?? ++keyCount;
  keys.set(file, key);
  return key;
}

/** A row that scrolls sideways, or a column. */
export const Files = styled.div({
  display: 'flex',
  flexDirection: 'column',
  gap: 8,
  // Above the pictures there is room for a thumb on the button in their corner.
  paddingBlock: 6,
  '&[data-inline=true]': { flexDirection: 'row', overflowX: 'auto', '& > *': { flexShrink: 0 } },
});
