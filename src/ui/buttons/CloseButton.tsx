import type { ComponentProps } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { CloseIcon } from '../icons/CloseIcon';
import { IconButton } from './IconButton';

/** A cross, large enough for a finger. It may hold another icon, and say something else than "Close". */
export function CloseButton({ children = <CloseIcon />, ...props }: ComponentProps<'button'>) {
  const { t } = useTexts('global');
  return (
    <IconButton aria-label={t('close')} {...props}>
      {children}
    </IconButton>
  );
}
