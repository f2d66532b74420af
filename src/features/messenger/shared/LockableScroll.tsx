import type { ReactNode } from 'react';
import type { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { Loader } from '../../../ui/feedback/Loader';
import { LockNotice } from '../../../ui/layout/LockNotice';
import { MessengerListScroll } from './listPanel';

interface LockableScrollProps {
  module: CommunicationModule;
  /** The announcement in it, which may be readable at any time. */
  content?: { enableOffClock?: boolean };
  className?: string;
  children: ReactNode;
}

/**
 * The part of a pane that scrolls, with content that may be closed off the clock: then it is blurred and out of reach,
 * and a notice above says why. What somebody has typed into it stays.
 */
export function LockableScroll({ module, content, className, children }: LockableScrollProps) {
  const { isLocked, isKnown } = useLock(module, content);
  if (!isKnown) return <Loader blocking={false} />;
  return (
    <>
      {isLocked && <LockNotice />}
      <MessengerListScroll className={className} inert={isLocked}>
        {children}
      </MessengerListScroll>
    </>
  );
}
