import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffRequestSummary } from '../requests/TimeOffRequestSummary';
import { useCancelRequest } from '../requests/useCancelRequest';
import { useTimeOffRequests } from '../requests/useTimeOffRequests';
import { OutlinedWideButton } from '../screen/WideButton';

/**
 * A request that has arrived although its answer got lost, with the way to take it back before another one goes out.
 */
export function EarlierRequest({ request: found }: { request: TimeOffRequest }) {
  const { t } = useTexts('timeOff');
  const { requests, isRefreshing } = useTimeOffRequests();
  const request = requests?.find(({ objectId }) => objectId === found.objectId) ?? found;
  const { cancel, isCancelling } = useCancelRequest(request, isRefreshing);
  return (
    <Card role="status" aria-busy={isCancelling} ref={bringIntoSight}>
      <p>{t('new-request-earlier-arrived')}</p>
      <TimeOffRequestSummary request={request} />
      {cancel && (
        <OutlinedWideButton disabled={isCancelling} onClick={cancel}>
          {t('requests-table-cancel')}
        </OutlinedWideButton>
      )}
    </Card>
  );
}

/** On a small phone the card stands below the fields, and a tap on the button would seem to do nothing. */
const bringIntoSight = (card: HTMLElement | null) => card?.scrollIntoView({ block: 'nearest' });

const Card = styled.section(({ theme }) => ({
  display: 'grid',
  marginTop: 20,
  padding: 16,
  borderRadius: 8,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.post,
  '& > p': { margin: 0, fontSize: '0.875rem' },
}));
