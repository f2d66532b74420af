import { OnDemand } from '../OnDemand';

/** Says why content can't be read now. Most people never see it, so it loads when they do. */
export const LockNotice = () => (
  <OnDemand load={loadAlert}>{({ OffTheClockConsentAlert }) => <OffTheClockConsentAlert />}</OnDemand>
);

const loadAlert = () => import('./OffTheClockConsentAlert');
