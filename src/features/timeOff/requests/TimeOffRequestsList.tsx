/*
 * Shows the worker's requests with the buttons for new ones. useTimeOffRequests supplies the list
 * and its state: a loader stands in until there are requests or a failure, and a failure with
 * requests at hand appears above them. The cards are drawn bit by bit, and share one selected id
 * that is kept here.
 */
import styled from '@emotion/styled';
import { memo, useState } from 'react';
import { useCountUp } from '../../../core/platform/useCountUp';
import { useTexts } from '../../../i18n/useTexts';
import { EmptyState } from '../../../ui/feedback/EmptyState';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { TimeOffPage } from '../screen/TimeOffPage';
import { TimeOffView } from '../screen/TimeOffView';
import { closeTimeOff } from '../screen/TimeOffWayOut';
import { OutlinedWideButton, WideButton } from '../screen/WideButton';
import { TimeOffRequestCard } from './TimeOffRequestCard';
import { useTimeOffRequests } from './useTimeOffRequests';

export function TimeOffRequestsList({ open }: { open: (view: TimeOffView) => void }) {
  const { t } = useTexts('timeOff');
  // offersCashOut alone changes the title; the cash-out button needs canCashOut, which also asks
  // for a balance that can be cashed out by itself.
  const { requests, isRefreshing, hasFailed, reload, offersCashOut, canCashOut } = useTimeOffRequests();
  // One id for the whole list, so opening a card closes the one before. The setter keeps its
  // identity between renders, and cards get a boolean instead of the id: otherwise a tap would
  // change the props of all of them and undo the memo.
  const [selectedId, select] = useState<string>();
  const drawnCount = useCountUp(requests?.length ?? 0, STEP);
  const openForm = (view: TimeOffView) => {
    select(undefined);
    open(view);
  };
  // An empty list is truthy, so a worker without requests still gets the buttons. The empty
  // message goes by the full length, not by drawnCount, or it could flash up before the first
  // cards.
  return (
    <TimeOffPage
      title={t(offersCashOut ? 'time-off-cash-out-page-name' : 'mobile-details-view-header-label')}
      close={closeTimeOff}
      actions={
        requests && (
          <>
            <WideButton onClick={() => openForm(TimeOffView.NEW_REQUEST)}>
              {t('request-time-off-button-label')}
            </WideButton>
            {canCashOut && (
              <OutlinedWideButton onClick={() => openForm(TimeOffView.CASHOUT)}>
                {t('time-off-request-cash-out')}
              </OutlinedWideButton>
            )}
          </>
        )
      }
    >
      {hasFailed && <ErrorView reload={reload} {...(requests && ABOVE_LIST)} />}
      {!requests && !hasFailed && <Loader blocking={false} />}
      {requests && <Title>{t('mobile-requests-header-label')}</Title>}
      {requests?.length === 0 && (
        <EmptyState useWhite>
          <p>{t('mobile-no-requests-message')}</p>
        </EmptyState>
      )}
      <ListItems items={(requests ?? []).slice(0, drawnCount)} keyOf={({ objectId }) => objectId}>
        {(request) => (
          <RequestCard
            request={request}
            isRefreshing={isRefreshing}
            isSelected={request.objectId === selectedId}
            select={select}
          />
        )}
      </ListItems>
    </TimeOffPage>
  );
}

/** Memoised, so that a tap on one of hundreds of cards draws that card alone. */
const RequestCard = memo(TimeOffRequestCard);

/** How many cards a slow phone draws at a time without a noticeable pause. */
const STEP = 10;

/**
 * Spread into ErrorView when there are requests to show below it, so that it takes a row of its
 * own height.
 */
const ABOVE_LIST = { flexDirection: 'row', height: 'auto' } as const;

const Title = styled.h2(({ theme }) => ({
  margin: '0 0 12px',
  color: theme.colors.title,
  fontSize: '1rem',
  fontWeight: 500,
}));
