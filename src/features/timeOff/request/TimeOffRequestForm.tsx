import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import { EmptyStateNotice } from '../../../ui/feedback/EmptyStateNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { Loader } from '../../../ui/feedback/Loader';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffPage } from '../screen/TimeOffPage';
import { RequestFields } from './RequestFields';
import { buildReasonOptions } from './reasonBalances';
import { useTimeOffRequestForm } from './useTimeOffRequestForm';

interface TimeOffRequestFormProps {
  /** Asks for money instead of days. */
  isCashOut: boolean;
  leave: () => void;
  finish: (request: TimeOffRequest) => void;
}

export function TimeOffRequestForm({ isCashOut, leave, finish }: TimeOffRequestFormProps) {
  const { t } = useTexts('timeOff');
  const form = useTimeOffRequestForm(isCashOut, finish);
  const { data: ledgers, isCascading, isError, refetch } = form.balances;
  const reasons = ledgers && buildReasonOptions(ledgers, isCascading, isCashOut);
  return (
    <TimeOffPage
      title={t(isCashOut ? 'time-off-request-header-label-cash-out' : 'mobile-new-request-view-header-label')}
      back={leave}
      disabled={form.isSending}
      actions={
        reasons?.length && (
          <>
            {!form.isSending && <FormErrorText error={form} extraStyle={ERROR} />}
            <SendButton
              block
              shape="round"
              variant="contained"
              color="info"
              disabled={form.isDisabled || form.isSending}
              onClick={form.submit}
            >
              {t(
                form.isSending
                  ? 'new-request-create-request-button-submitting-label'
                  : 'new-request-create-request-button-label',
              )}
            </SendButton>
          </>
        )
      }
    >
      {!reasons && (isError ? <ErrorView reload={refetch} /> : <Loader blocking={false} />)}
      {reasons?.length === 0 && <EmptyStateNotice>{t('new-request-no-types-message')}</EmptyStateNotice>}
      {reasons && reasons.length > 0 && <RequestFields form={form} isCashOut={isCashOut} reasons={reasons} />}
    </TimeOffPage>
  );
}

const ERROR = { margin: 0, color: '#d02e2e', fontSize: '0.875rem' };

const SendButton = styled(LoadingActionButton)({
  '&&:disabled': { background: '#242365', color: '#fff', opacity: 0.5 },
});
