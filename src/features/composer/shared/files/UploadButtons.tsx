/*
 * Offers one upload control for each of the three file fields of the composer. Each control gets
 * the form and the name of its field, and they share the count of files, the field for errors and
 * the callback that tells of uploads. Only the look depends on the platform: the same control
 * wraps a round icon or a menu row.
 */
import styled from '@emotion/styled';
import { useFormContext } from 'react-hook-form';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { ACCEPT_IMAGES, ACCEPT_VIDEOS } from '../../../../ui/attachments/checkFile';
import { FileUploadField } from '../../../../ui/attachments/FileUploadField';
import { buildElementId } from '../../../../ui/buildElementId';
import { RoundIcon } from '../../../../ui/buttons/RoundIconButton';
import { HiddenText } from '../../../../ui/labels/HiddenText';
import { ComposerMenuRow } from '../ComposerMenuRow';
import { type ComposerFields, FILE_PROBLEM } from '../composerFields';
import { FileUploadIcon, PhotoUploadIcon, VideoUploadIcon } from './uploadIcons';
import { useFiles } from './useFiles';

interface UploadButtonsProps {
  /** Hears whether files are on their way: see `useUploads`. */
  setUploading: (isUploading: boolean) => void;
}

/** Adds pictures, videos and other files: rows on the phone, round buttons on the console. */
export function UploadButtons({ setUploading }: UploadButtonsProps) {
  const { t } = useTexts('feed');
  const form = useFormContext<ComposerFields>();
  const isConsole = useIsConsole();
  // This is the total over all three fields: with two pictures and a video, each control gets 3,
  // and not the number of its own kind.
  const { count } = useFiles();
  // `field` names the form field, the upload source and the React key at once, so it has to match
  // a name in `ComposerFields`. The last kind has no `accept`, so its control gets no list of
  // accepted types.
  const kinds = [
    { field: 'images' as const, accept: ACCEPT_IMAGES, label: t('photo'), icon: <PhotoUploadIcon /> },
    { field: 'videos' as const, accept: ACCEPT_VIDEOS, label: t('video'), icon: <VideoUploadIcon /> },
    { field: 'attachedFiles' as const, label: t('files'), icon: <FileUploadIcon /> },
  ];
  // The menu row gets no `onClick`, and so renders as plain content rather than as a button inside
  // the upload control.
  return (
    <Buttons isConsole={isConsole}>
      {kinds.map(({ field, accept, label, icon }) => (
        <FileUploadField
          key={field}
          form={form}
          uploadSource={field}
          problemField={FILE_PROBLEM}
          accepts={accept ? [accept] : undefined}
          filesAmount={count}
          isPrivateFile
          setLoading={setUploading}
        >
          {isConsole ? (
            <RoundIcon id={`${field}-upload-button`} size={38} iconSize={20}>
              {icon}
              <HiddenText>{label}</HiddenText>
            </RoundIcon>
          ) : (
            <ComposerMenuRow id={buildElementId('Newsfeed', `${field}_button`)} icon={icon} label={label} />
          )}
        </FileUploadField>
      ))}
    </Buttons>
  );
}

/**
 * On the phone, each label directly inside becomes a block, so that the rows stand one below the
 * other.
 */
const Buttons = styled.div<{ isConsole: boolean }>(({ isConsole }) =>
  isConsole ? { display: 'flex', gap: 8, paddingInline: 20 } : { '& > label': { display: 'block' } },
);
