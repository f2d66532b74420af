import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useHasSession } from '../../../core/session/AppContext';
import { getTermsOfUse, type LegalDocument } from '../../person/api/legalDocumentCalls';
import { isCaptchaRefused } from '../../person/api/validateCaptcha';
import { useSignInApi } from '../../person/shared/signInApi';
import { LoginErrorPage } from '../app/LoginErrorPage';
import { describeFailure } from '../context/describeFailure';
import { LoginRoutes } from '../context/LoginRoutes';
import { useVisit } from '../context/VisitContext';
import { PageProgress } from '../layout/PageProgress';
import { TermsOfServiceView } from './TermsOfServiceView';

interface InitialTermsProps {
  country?: string;
  /** Receives the id of the accepted terms; an empty one when there are none. */
  createProfile: (legalDocId: string) => Promise<void>;
  /** The server doesn't want the profile. After any other failure, agreeing once more may help. */
  onRefused: (error: unknown) => void;
  onBack?: () => void;
  children?: ReactNode;
}

/** The terms for somebody new. Nobody can agree before they have loaded. */
export function InitialTerms({ country, createProfile, onRefused, onBack, children }: InitialTermsProps) {
  const api = useSignInApi();
  const navigate = useNavigate();
  const [terms, setTerms] = useState<LegalDocument>();
  const [failure, setFailure] = useState<{ error: unknown }>();
  const { isOver } = useVisit();
  const hasSession = useHasSession();
  const [isNew] = useState(!hasSession);

  async function load() {
    try {
      setTerms((await getTermsOfUse(api, { initial: true, country })) ?? { objectId: '', content: '' });
    } catch (error) {
      setFailure({ error });
    }
  }
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);

  async function agree(legalDocId: string) {
    try {
      await createProfile(legalDocId);
    } catch (error) {
      // Whoever has gone back meanwhile stays there.
      if (isOver()) return;
      if (!isRefusal(error) || isCaptchaRefused(error)) throw error;
      onRefused(error);
    }
  }

  // Somebody with a session may come here by a step back or forward. Another new profile would take the place of that
  // session.
  if (!isNew) return <Navigate to={LoginRoutes.Login} replace />;
  if (terms) {
    const decline = () => navigate(LoginRoutes.TosDeclined);
    return (
      <TermsOfServiceView tosData={terms} onAgree={agree} onDecline={decline} onBack={onBack}>
        {children}
      </TermsOfServiceView>
    );
  }
  return failure ? (
    <LoginErrorPage message={describeFailure(failure.error)} reload={load} />
  ) : (
    <PageProgress />
  );
}
