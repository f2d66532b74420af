import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInterval } from '../../../core/platform/useInterval';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import {
  cancelContactVerification,
  getIsContactVerified,
  requestContactVerification,
} from '../api/contactInfoCalls';
import { describeFailure } from '../context/describeFailure';

const POLL_MS = 10_000;

const calls = { send: requestContactVerification, cancel: cancelContactVerification };

type Step =
  | 'entry'
  /** The link has gone out, and a dialog says so. */
  | 'sent'
  | 'awaiting';

/** Has a link sent to the address that is typed, and calls back once it has been followed. */
export function useEmailCapture(onVerified: () => void) {
  const { t } = useTexts('rereruzIda');
  const { quietApi } = useAppContext();
  const showMessage = useSnackbarMessage();
  const form = useUnmountAwareForm({ mode: 'onBlur', defaultValues: { email: '' } });
  const [step, setStep] = useState<Step>('entry');
  const [running, setRunning] = useState<keyof typeof calls>();

  const isVerified = useIsVerifiedSince(step !== 'entry');
  const isDone = isVerified && step === 'awaiting';
  const report = useEffectEvent(onVerified);
  useEffect(() => {
    if (isDone) report();
  }, [isDone]);

  /** Answers whether the server has said yes; nothing when it hasn't answered. */
  const run = useAttempt(async (name: keyof typeof calls) => {
    setRunning(name);
    try {
      return await calls[name](quietApi, form.getValues('email'));
    } catch (error) {
      showMessage('error', describeFailure(error));
    } finally {
      setRunning(undefined);
    }
  });
  return {
    form,
    step,
    running,
    submit: form.handleSubmit(async () => {
      const isAccepted = await run('send');
      if (isAccepted) setStep('sent');
      else if (isAccepted === false) {
        form.setError('email', { message: t('capture-email-input-email-address-error-message') });
      }
    }),
    awaitVerification: () => setStep('awaiting'),
    resend: () => run('send'),
    cancel: async () => {
      if (await run('cancel')) setStep('entry');
    },
  };
}

/** Whether the address is verified. What the account said before the link went out was about another one. */
function useIsVerifiedSince(isSent: boolean) {
  const { quietApi } = useAppContext();
  const [isVerified, setIsVerified] = useState(false);
  const round = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link starts anew.
  useEffect(() => {
    round.current += 1;
    setIsVerified(false);
  }, [isSent]);
  const ask = async () => {
    const asked = round.current;
    const isFollowed = await getIsContactVerified(quietApi).catch(() => false);
    if (asked === round.current && isFollowed) setIsVerified(true);
  };
  useInterval(ask, isSent ? POLL_MS : undefined);
  return isVerified;
}
