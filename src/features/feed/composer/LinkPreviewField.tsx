/*
 * Shows the link preview that the form holds in `metadata`, and nothing when there is none. It
 * loads no preview itself: it watches the field and can only empty it, which makes the card
 * disappear.
 */
import styled from '@emotion/styled';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { CHANGED } from '../../composer/shared/composerFields';
import { LinkPreviewCard } from '../card/LinkPreviewCard';
import type { PostFields } from './postFields';

/** The preview of the first link in the text, with a button that removes it. */
export function LinkPreviewField() {
  const { t } = useTexts('global');
  const { control, setValue } = useFormContext<PostFields>();
  const preview = useWatch({ control, name: 'metadata' });
  // Covers both null, which the button below sets, and a preview without an address.
  if (!preview?.url) return null;
  return (
    <Box>
      <LinkPreviewCard preview={preview} postTitle={preview.imageAlt} />
      <RemoveButton aria-label={t('remove')} onClick={() => setValue('metadata', null, CHANGED)}>
        <span>
          <CloseIcon size={16} color="currentColor" />
        </span>
      </RemoveButton>
    </Box>
  );
}

/**
 * The remove button is placed against the corner of this box.
 */
const Box = styled.div({ position: 'relative' });

/**
 * The dark circle is drawn on the inner span, so its 24 pixels don't set the size of the button.
 * `insetInlineEnd` puts it on the left where text runs from right to left.
 */
const RemoveButton = styled(IconButton)(({ theme }) => ({
  position: 'absolute',
  top: 0,
  insetInlineEnd: 0,
  '& span': {
    ...theme.flexCenter,
    width: 24,
    height: 24,
    borderRadius: '50%',
    background: 'rgba(0, 0, 0, 0.6)',
    color: 'white',
  },
}));
