/*
 * Shows a picture with buttons to enlarge and remove it, or, without one, an empty avatar with a
 * file input. The parent owns the address: choosing and removing both go through `onChange`, and
 * the new `src` decides which of the two views appears. Only the enlarged state is kept here.
 * Upload progress is passed on to the parent, and errors appear as a snackbar message.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ACCEPT_IMAGES } from '../../../ui/attachments/checkFile';
import { FileUploadInput } from '../../../ui/attachments/FileUploadInput';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { AddIcon } from '../../../ui/icons/AddIcon';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { touchArea } from '../../../ui/theme/touchArea';
import { EnlargedPicture } from './EnlargedPicture';

interface AvatarInputProps {
  label: string;
  /** The address of the picture. */
  src?: string;
  /**
   * Receives an empty string when the picture is removed, or when an upload yields no address.
   */
  onChange: (url: string) => void;
  /**
   * Lets the parent know that an upload is running, for as long as `src` doesn't have the new
   * address yet.
   */
  onFileLoading: (isLoading: boolean) => void;
}

/** A person's picture: a tap enlarges it, and it can be taken away or chosen. */
export function AvatarInput({ label, src, onChange, onFileLoading }: AvatarInputProps) {
  const { t } = useTexts('global');
  const showMessage = useSnackbarMessage();
  const [isEnlarged, setIsEnlarged] = useState(false);
  // An empty `src` counts as no picture. The enlarged view also checks `src`, so it can't stay
  // open without a picture to show.
  return (
    <Figure>
      <Box>
        {src ? (
          <>
            <Picture
              aria-label={`${t('show')}: ${label}`}
              aria-haspopup="dialog"
              onClick={() => setIsEnlarged(true)}
            >
              <InitialsAvatar size="large" src={src} alt={label} />
            </Picture>
            <RemoveButton aria-label={`${t('remove')}: ${label}`} onClick={() => onChange('')}>
              <AddIcon size={18} style={{ rotate: '45deg' }} />
            </RemoveButton>
          </>
        ) : (
          <>
            <InitialsAvatar size="large" />
            <AddButton>
              <AddIcon size={18} />
              <HiddenText>
                {t('add')}: {label}
              </HiddenText>
              <FileUploadInput
                name="avatar-input"
                accept={ACCEPT_IMAGES}
                multiple={false}
                onChange={(files) => onChange(files.at(-1)?.secure_url ?? '')}
                onError={(_name, { message }) => showMessage('error', message)}
                onFileLoading={onFileLoading}
              />
            </AddButton>
          </>
        )}
      </Box>
      <figcaption>{label}</figcaption>
      {isEnlarged && src && <EnlargedPicture src={src} label={label} onClose={() => setIsEnlarged(false)} />}
    </Figure>
  );
}

const Figure = styled.figure(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  // Keeps the label clear of the lower button, which stands out of the box.
  gap: 12,
  margin: 0,
  color: theme.colors.tableCell,
  fontSize: '0.875rem',
}));

/**
 * The fixed, positioned box is what the round buttons are placed against.
 */
const Box = styled.div({ position: 'relative', width: 64, height: 64 });

const Picture = styled(PlainButton)({ borderRadius: '50%' });

/**
 * Shared by both buttons. It is spread after `touchArea`, so its own values win where both set the
 * same property, and `as const` keeps `position` a literal type that the style objects accept.
 */
const round = {
  ...touchArea,
  position: 'absolute',
  width: 28,
  height: 28,
  borderRadius: '50%',
  color: '#fff',
  cursor: 'pointer',
} as const;

/**
 * Sits at the upper start corner, 10px outside the box. The logical insets swap sides in
 * right-to-left languages.
 */
const RemoveButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  ...round,
  insetBlockStart: -10,
  insetInlineStart: -10,
  background: theme.colors.avatarInput.deleteIconBg,
}));

/**
 * A label, so that a click anywhere on it reaches the file input inside. Keyboard focus lands on
 * that input, so `:has` draws the outline around the visible button instead.
 */
const AddButton = styled.label(({ theme }) => ({
  ...theme.flexCenter,
  ...round,
  insetBlockEnd: -10,
  insetInlineEnd: -10,
  background: theme.colors.avatarInput.addIconBg,
  '&:has(:focus-visible)': { outline: `2px solid ${theme.colors.primary}`, outlineOffset: 2 },
}));
