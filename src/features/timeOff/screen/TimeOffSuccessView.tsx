/*
 * Confirms a request that was sent and offers one button to leave. The amounts that
 * `formatRequestAmounts` finds in the request choose the message: time off, cash-out or both.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { SendIcon } from '../../../ui/icons/SendIcon';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { formatRequestAmounts } from '../requests/formatRequestAmounts';
import { TimeOffPage } from './TimeOffPage';
import { WideButton } from './WideButton';

export function TimeOffSuccessView({ request, leave }: { request: TimeOffRequest; leave: () => void }) {
  const { t } = useTexts('timeOff');
  // Only whether each amount is there matters here. With `timeOff` and no `cashOut`, the second of
  // the three messages shows, and the conditions exclude each other.
  const { timeOff, cashOut } = formatRequestAmounts(request);
  return (
    <TimeOffPage
      title={t('time-off-success-header-label')}
      actions={<WideButton onClick={leave}>{t('success-done-button-label')}</WideButton>}
    >
      <Banner role="status">
        <SendIcon size={72} color="#fff" />
        {timeOff && cashOut && t('success-message-time-off-cash-out')}
        {timeOff && !cashOut && t('success-message-time-off')}
        {!timeOff && cashOut && t('success-message-cash-out')}
      </Banner>
      <Note>{t('success-note')}</Note>
    </TimeOffPage>
  );
}

/**
 * The negative margin cancels the page's padding of 16, so the colour reaches the edges.
 */
const Banner = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 16,
  margin: -16,
  padding: '40px 24px',
  background: '#66bb6a',
  color: '#000',
  fontSize: '1.125rem',
  fontWeight: 500,
  textAlign: 'center',
}));

const Note = styled.p({ margin: '40px 8px 0', textAlign: 'center' });
