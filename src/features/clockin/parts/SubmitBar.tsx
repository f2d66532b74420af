import type { ComponentProps } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ActionButton } from './ActionButton';
import { BottomActionBar } from './BottomActionBar';

/** The bar below questions, with the button that sends the answers. */
export function SubmitBar(button: ComponentProps<typeof ActionButton>) {
  const { t } = useTexts('clockIn');
  return (
    <BottomActionBar>
      <ActionButton {...button}>{t('button-label-submit')}</ActionButton>
    </BottomActionBar>
  );
}
