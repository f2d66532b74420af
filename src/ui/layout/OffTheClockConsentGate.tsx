/*
 * Puts the messaging preferences around some content and, while the lock status of its module
 * calls for consent, shows a dialog with the question. The reading of the preferences sits in an
 * inner component, because a context can be read only below its provider. The content is drawn
 * with or without the question, so the gate itself withholds nothing.
 */
import type { ReactNode } from 'react';
import { type CommunicationModule, ConsentLockStatus } from '../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../core/messaging/MessagingPreferencesContext';
import { MessagingPreferencesProvider } from '../../core/messaging/MessagingPreferencesProvider';
import { useTexts } from '../../i18n/useTexts';
import { OnDemand } from '../OnDemand';

interface GateProps {
  module: CommunicationModule;
  children: ReactNode;
}

/** Loads the messaging preferences for its content, and asks a worker off the clock whether to look in anyway. */
export function OffTheClockConsentGate(props: GateProps) {
  return (
    <MessagingPreferencesProvider>
      <Gate {...props} />
    </MessagingPreferencesProvider>
  );
}

function Gate({ module, children }: GateProps) {
  const { t } = useTexts('feed');
  // No state is kept here: the dialog is open as long as the status says so, and both answers go
  // to the context.
  const { getConsentLockStatus, giveConsent, rejectConsent } = useMessagingPreferences();
  return (
    <>
      {getConsentLockStatus(module) === ConsentLockStatus.AskConsent && (
        <OnDemand load={loadConfirmDialog}>
          {({ ConfirmDialog }) => (
            <ConfirmDialog
              isOpen
              title={t('clock-in-to-see-confirmation-needed')}
              description={t('clock-in-to-see-you-are-not-required')}
              onApprove={giveConsent}
              onCancel={rejectConsent}
              disablePortal
              disableScrollLock
            />
          )}
        </OnDemand>
      )}
      {children}
    </>
  );
}

/**
 * Stands outside the component, so that `OnDemand` gets the same function at each drawing.
 */
const loadConfirmDialog = () => import('../dialogs/ConfirmDialog');
