/*
 * The page on which a worker fills in and sends a request. `useTimeOffRequestForm` keeps the
 * values, the balances and the state of sending, and this component chooses what to show for them:
 * a loader, an error with a retry, a note that there is nothing to ask for, or the fields. The
 * button to send appears together with the fields. An earlier request that has turned up stands
 * below them.
 */
import { useTexts } from '../../../i18n/useTexts';
import { EmptyState } from '../../../ui/feedback/EmptyState';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { Loader } from '../../../ui/feedback/Loader';
import type { ScreenHeaderProps } from '../../../ui/layout/ScreenHeader';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffPage } from '../screen/TimeOffPage';
import { WideButton } from '../screen/WideButton';
import { EarlierRequest } from './EarlierRequest';
import { RequestFields } from './RequestFields';
import { buildReasonOptions } from './reasonBalances';
import { useTimeOffRequestForm } from './useTimeOffRequestForm';

interface TimeOffRequestFormProps extends Pick<ScreenHeaderProps, 'title' | 'back'> {
  /** Asks for money instead of days. */
  isCashOut: boolean;
  finish: (request: TimeOffRequest) => void;
}

export function TimeOffRequestForm({ isCashOut, finish, ...header }: TimeOffRequestFormProps) {
  const { t } = useTexts('timeOff');
  const form = useTimeOffRequestForm(isCashOut, finish);
  const { data: ledgers, isCascading, isError, refetch } = form.balances;
  // Undefined until there are ledgers, which is not the same as an empty list: the first shows the
  // loader or the error, the second the note that no reason can be chosen.
  const reasons = ledgers && buildReasonOptions(ledgers, isCascading, isCashOut);
  const canAsk = reasons && reasons.length > 0;
  // `isError` counts only while there are no reasons, so a failure does not take away a form that
  // already has its ledgers.
  return (
    <TimeOffPage
      {...header}
      disabled={form.isSending}
      actions={
        canAsk && (
          <>
            <FormErrorText error={form} extraStyle={ERROR} />
            <WideButton disabled={form.isDisabled} onClick={form.submit}>
              {t(
                form.isSending
                  ? 'new-request-create-request-button-submitting-label'
                  : 'new-request-create-request-button-label',
              )}
            </WideButton>
          </>
        )
      }
    >
      {!reasons && (isError ? <ErrorView reload={refetch} /> : <Loader blocking={false} />)}
      {reasons && !canAsk && (
        <EmptyState useWhite>
          <p>{t('new-request-no-types-message')}</p>
        </EmptyState>
      )}
      {canAsk && <RequestFields form={form} isCashOut={isCashOut} reasons={reasons} />}
      {form.earlier && <EarlierRequest request={form.earlier} />}
    </TimeOffPage>
  );
}

const ERROR = { margin: 0, color: '#d02e2e', fontSize: '0.875rem' };
