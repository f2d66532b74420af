import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { formatFileSize } from '../text/formatFileSize';
import { touchArea } from '../theme/touchArea';
import { AttachmentBox } from './AttachmentBox';
import { getFileBaseName, getFileExtension } from './fileNames';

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
            <MediaThumbnail key={keyOf(file)} file={file} remove={() => onRemove(file)} />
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

function MediaThumbnail({ file, remove }: { file: File; remove: () => void }) {
  const { t } = useTexts();
  const address = useLocalAddress(file);
  return (
    <Thumbnail>
      {file.type.startsWith('image') ? (
        <img src={address} alt={file.name} />
      ) : (
        // The first moment of many videos is black.
        <video src={address && `${address}#t=0.1`} aria-label={file.name} muted playsInline />
      )}
      <RemoveButton aria-label={`${t('remove')}: ${file.name}`} onClick={remove}>
        <CloseIcon size={16} color="currentColor" />
      </RemoveButton>
    </Thumbnail>
  );
}

/** An address under which the page can show a file of the device. It is given back when nothing shows it any more. */
function useLocalAddress(file: File) {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    const created = URL.createObjectURL(file);
    setAddress(created);
    return () => URL.revokeObjectURL(created);
  }, [file]);
  return address;
}

const keys = new WeakMap<File, number>();
let keyCount = 0;

/** Two files may have the same name, and one may have been chosen twice. */
function keyOf(file: File) {
  const key = keys.get(file) ?? ++keyCount;
  keys.set(file, key);
  return key;
}

const Files = styled.div({
  display: 'flex',
  flexDirection: 'column',
  gap: 8,
  // Above the pictures there is room for a thumb on the button in their corner.
  paddingBlock: 6,
  '&[data-inline=true]': { flexDirection: 'row', overflowX: 'auto', '& > *': { flexShrink: 0 } },
});

const Thumbnail = styled.div(({ theme }) => ({
  position: 'relative',
  width: 80,
  height: 80,
  '& img, & video': {
    width: '100%',
    height: '100%',
    borderRadius: theme.dimensions.borderRadCard,
    background: theme.colors.listItemBorder,
    objectFit: 'cover',
  },
}));

const RemoveButton = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  position: 'absolute',
  top: 4,
  insetInlineEnd: 4,
  width: 24,
  height: 24,
  borderRadius: '50%',
  background: 'rgba(0, 0, 0, 0.6)',
  color: 'white',
}));
