import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { FeedbackFormApp } from '../../account/shared/feedbackForm/FeedbackFormApp';
import { useLoginStateContext } from '../context/LoginStateContext';
import { AuthPageLayout } from '../layout/AuthPageLayout';

/** Help for people who can't sign in. They come back to the page that they have left. */
export function FeedbackFormPage() {
  const navigate = useNavigate();
  const goBack = () => navigate(-1);
  const { update } = useLoginStateContext();
  useEffect(() => {
    update({ isHelpShown: true });
    return () => update({ isHelpShown: false });
  }, [update]);
  return (
    <AuthPageLayout onBack={goBack}>
      <FeedbackFormApp onDone={goBack} onRedirect={(route) => navigate(route)} />
    </AuthPageLayout>
  );
}
