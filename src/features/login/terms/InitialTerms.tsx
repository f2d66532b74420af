import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { getTermsOfUse, type LegalDocument } from '../api/legalDocumentCalls';
import { LoginErrorPage } from '../app/LoginErrorPage';
import { describeFailure } from '../context/describeFailure';
import { LoginRoutes } from '../context/LoginRoutes';
import { useSignInApi } from '../context/LoginStateContext';
import { PageProgress } from '../layout/PageProgress';
import { TermsOfServiceView } from '../shared/terms/TermsOfServiceView';

interface InitialTermsProps {
  country?: string;
  /** Receives the id of the accepted terms; an empty one when there are none. */
  onAgree: (legalDocId: string) => Promise<void>;
  onBack?: () => void;
}

/** The terms for somebody new. Nobody can agree before it is known what to. */
export function InitialTerms({ country, ...actions }: InitialTermsProps) {
  const api = useSignInApi();
  const navigate = useNavigate();
  const [terms, setTerms] = useState<LegalDocument>();
  const [failure, setFailure] = useState<{ error: unknown }>();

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

  if (terms) {
    const decline = () => navigate(LoginRoutes.TosDeclined);
    return <TermsOfServiceView {...actions} tosData={terms} onDecline={decline} />;
  }
  return failure ? (
    <LoginErrorPage message={describeFailure(failure.error)} reload={load} />
  ) : (
    <PageProgress />
  );
}
