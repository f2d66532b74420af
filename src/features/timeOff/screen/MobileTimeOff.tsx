import { useState } from 'react';
import type { TimeOffRequest } from '../api/timeOffRecords';
import { TimeOffRequestForm } from '../request/TimeOffRequestForm';
import { TimeOffRequestsList } from '../requests/TimeOffRequestsList';
import { TimeOffSuccessView } from './TimeOffSuccessView';
import { TimeOffView } from './TimeOffView';

/** A worker's requests for time off, and the ways to a new one. */
export function MobileTimeOff() {
  const [view, setView] = useState(TimeOffView.DETAILS);
  const [sentRequest, setSentRequest] = useState<TimeOffRequest>();
  const showRequests = () => setView(TimeOffView.DETAILS);

  if (view === TimeOffView.DETAILS) return <TimeOffRequestsList open={setView} />;
  if (view === TimeOffView.SUCCESS) {
    return sentRequest && <TimeOffSuccessView request={sentRequest} leave={showRequests} />;
  }
  return (
    <TimeOffRequestForm
      isCashOut={view === TimeOffView.CASHOUT}
      leave={showRequests}
      finish={(request) => {
        setSentRequest(request);
        setView(TimeOffView.SUCCESS);
      }}
    />
  );
}
