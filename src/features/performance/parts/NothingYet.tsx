import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyStateIllustration } from '../../../ui/illustrations/EmptyStateIllustration';

export function NothingYet() {
  const { t } = useTexts('em');
  return (
    <Notice>
      <EmptyStateIllustration useWhite />
      <p>{t('there-is-no-data')}</p>
    </Notice>
  );
}

const Notice = styled.div({ padding: 16, textAlign: 'center' });
