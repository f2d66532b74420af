/*
 * Switches between the list of requests, the form for a new one and the page that confirms it, all
 * by one `view` state. The list stays mounted but hidden under an open form, so the way back shows
 * it at once. The form hands the request it has sent to `finish`, which keeps it for the success
 * page, and each way back runs through `showRequests`.
 */
import { memo, type ReactNode, useState } from 'react';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { PageStack } from '../../../ui/layout/PageStack';
import { OnDemand } from '../../../ui/OnDemand';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffRequestsList } from '../requests/TimeOffRequestsList';
import { useTimeOffRequests } from '../requests/useTimeOffRequests';
import { TimeOffPage } from './TimeOffPage';
import { TimeOffSuccessView } from './TimeOffSuccessView';
import { TimeOffView } from './TimeOffView';
import { TimeOffWayOut } from './TimeOffWayOut';

/** A worker's requests for time off, and the ways to a new one. */
export function MobileTimeOff() {
  const { t } = useTexts('timeOff');
  const [view, setView] = useState(TimeOffView.DETAILS);
  const [sentRequest, setSentRequest] = useState<TimeOffRequest>();
  const { hasFailed, reload } = useTimeOffRequests();
  useSeenAgain(reload);
  const showRequests = () => {
    setView(TimeOffView.DETAILS);
    // A list that has loaded is kept, and only one that failed is fetched again on the way back.
    if (hasFailed) reload();
  };

  if (view === TimeOffView.SUCCESS) {
    return sentRequest && <TimeOffSuccessView request={sentRequest} leave={showRequests} />;
  }
  const isCashOut = view === TimeOffView.CASHOUT;
  const header = {
    title: t(isCashOut ? 'time-off-request-header-label-cash-out' : 'mobile-new-request-view-header-label'),
    back: showRequests,
  };
  // Keeps the header, and so the way back, while the form's code loads. Without an argument it
  // shows the loader, otherwise the failure it is given.
  const wait = (failure: ReactNode = <Loader blocking={false} />) => (
    <TimeOffPage {...header}>{failure}</TimeOffPage>
  );
  const isFormOpen = view !== TimeOffView.DETAILS;
  return (
    <PageStack>
      <div hidden={isFormOpen}>
        <RequestsList open={setView} />
      </div>
      <OnDemand load={loadForm} isOpen={isFormOpen} fallback={wait}>
        {({ TimeOffRequestForm }) => (
          <TimeOffRequestForm
            {...header}
            isCashOut={isCashOut}
            finish={(request) => {
              // Both states change in one event and are drawn together, so the success page finds
              // its request.
              setSentRequest(request);
              setView(TimeOffView.SUCCESS);
            }}
          />
        )}
      </OnDemand>
    </PageStack>
  );
}

MobileTimeOff.WayOut = TimeOffWayOut;

/** Memoised, so that a form opens over the list without drawing hundreds of requests again. */
const RequestsList = memo(TimeOffRequestsList);

/**
 * The dynamic import keeps the form's code out of this module until a form is opened.
 */
const loadForm = () => import('../request/TimeOffRequestForm');
