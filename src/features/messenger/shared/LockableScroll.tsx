import type { ReactNode } from 'react';
import type { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { Loader } from '../../../ui/feedback/Loader';
import { OnDemand } from '../../../ui/OnDemand';
import { MessengerListScroll } from './listPanel';

interface LockableScrollProps {
  module: CommunicationModule;
  /** The announcement in it, which may be readable at any time. */
  content?: { enableOffClock?: boolean };
  className?: string;
  children: ReactNode;
}

/**
 * The part of a pane that scrolls, with content that may be closed off the clock: then it is blurred and out of reach, and
 * a notice above says why. What somebody has typed into it stays.
 */
export function LockableScroll({ module, content, className, children }: LockableScrollProps) {
  const { isLocked, isKnown } = useLock(module, content);
  if (!isKnown) return <Loader blocking={false} />;
  return (
    <>
      {isLocked && (
        <OnDemand load={loadAlert}>{({ OffTheClockConsentAlert }) => <OffTheClockConsentAlert />}</OnDemand>
      )}
      <MessengerListScroll className={className} inert={isLocked}>
        {children}
      </MessengerListScroll>
    </>
  );
}

const loadAlert = () => import('../../../ui/layout/OffTheClockConsentAlert');
