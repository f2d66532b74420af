/*
 * Thanks the person for a ticket and names the e-mail address at which the answer will arrive. The
 * address comes from the route's state, while closing is left to the caller through `onDone`.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../../i18n/useTexts';
import { ClassicBigButton } from '../../../../ui/buttons/ClassicBigButton';
import { useRouteState } from '../../../../ui/navigation/useRouteState';
import { SuccessCheckIcon } from '../../../person/shared/pageIcons';

export function TicketCreatedPage({ onDone }: { onDone: () => void }) {
  const { t } = useTexts(['feedbackForm', 'global']);
  // Whoever navigates here has to put `email` into the route state: the type argument only claims
  // that it is there.
  const { email } = useRouteState<{ email: string }>();
  return (
    <Column>
      <SuccessCheckIcon />
      <h1>{t('thank-you')}</h1>
      <b>{t('we-will-reach-out-to-you-asap-on-x', { email })}</b>
      <small>{t('remember-to-also-check-in-your-spam-messages')}</small>
      <ClassicBigButton purple onClick={onDone}>
        {t('global:close')}
      </ClassicBigButton>
    </Column>
  );
}

/**
 * The auto margin above the button takes up the free height, which keeps the button at the bottom
 * of the column. `anywhere` lets a long address break inside a word instead of widening the page.
 */
const Column = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  minHeight: '85vh',
  color: theme.colors.title,
  lineHeight: 1.4,
  overflowWrap: 'anywhere',
  textAlign: 'center',
  h1: { margin: 0, fontSize: '1rem' },
  small: { fontSize: '0.75rem' },
  button: { marginBlockStart: 'auto' },
  [`@media ${theme.themeDevices.sm}`]: { minHeight: 400 },
}));
