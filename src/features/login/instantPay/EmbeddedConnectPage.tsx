import { useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import type { WorkerEngagementInfo } from '../context/LoginState';
import { AuthPageMode } from '../layout/AuthPageMode';
import { EmbeddedVerifyEmailModal } from './EmbeddedVerifyEmailModal';
import { RereruzIdaConnectPage } from './RereruzIdaConnectPage';
import { TwoFactorAuthenticationModal } from './TwoFactorAuthenticationModal';

interface EmbeddedConnectPageProps {
  /** Says whether the worker has yet to confirm an e-mail address. It counts when the page opens. */
  workerEngagementInfo?: WorkerEngagementInfo;
  /** The worker agrees. */
  next?: () => void;
  /** The worker doesn't want instant pay, or not now. */
  cancel?: () => void;
}

/** The steps that take the page's place until a new e-mail address is confirmed. */
enum EmbeddedConnectStep {
  TwoFactorAuthentication = 'TwoFactorAuthentication',
  EmailVerify = 'EmailVerify',
}

/**
 * The connect page for a screen that shows it in a frame of its own. That screen finds in the session when the worker
 * has confirmed an address, and decides what follows: until then, and after it, the page waits.
 */
export function EmbeddedConnectPage({ workerEngagementInfo, next, cancel }: EmbeddedConnectPageProps) {
  const { updateProfile } = useAppContext();
  const isEmailOpen = workerEngagementInfo?.emailVerificationStatus === 'ProfileEmailPendingVerification';
  const [step, setStep] = useState(isEmailOpen ? EmbeddedConnectStep.EmailVerify : undefined);
  const [waitingProfile, setWaitingProfile] = useState<TavrinProfile>();
  const verifyEmail = () => setStep(EmbeddedConnectStep.EmailVerify);

  function confirmEmail(changed: TavrinProfile) {
    if (changed.isOtpSent) {
      setWaitingProfile(changed);
      return setStep(EmbeddedConnectStep.TwoFactorAuthentication);
    }
    updateProfile({ ...changed, tavrinProfileApi: changed });
    return verifyEmail();
  }
  return (
    <FlowRouter>
      {!step && (
        <RereruzIdaConnectPage
          mode={AuthPageMode.EMBEDDED}
          workerEngagementInfo={workerEngagementInfo}
          next={next}
          cancel={cancel}
          confirmEmail={confirmEmail}
        />
      )}
      {step === EmbeddedConnectStep.TwoFactorAuthentication && waitingProfile && (
        <TwoFactorAuthenticationModal
          loginResponse={{ user: { tavrinProfileApi: waitingProfile } }}
          onAuthenticationSuccess={verifyEmail}
          close={() => setStep(undefined)}
        />
      )}
      {step === EmbeddedConnectStep.EmailVerify && <EmbeddedVerifyEmailModal close={() => cancel?.()} />}
    </FlowRouter>
  );
}
