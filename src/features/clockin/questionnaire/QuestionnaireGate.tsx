import type { ReactNode } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { useQuestionnaire } from '../questions/useQuestionnaire';

interface QuestionnaireGateProps {
  id?: string;
  /** Called when the questionnaire can't be had, not even with a second try. */
  goOnWithout?: () => void;
  children: ReactNode;
}

/** Draws a screen once its questionnaire is there. */
export function QuestionnaireGate({ id, goOnWithout, children }: QuestionnaireGateProps) {
  const { isReady, hasFailed, reload } = useQuestionnaire(id);
  if (isReady) return children;
  if (!hasFailed) return <ClockInLoadingScreen />;
  return <ErrorView reload={async () => (await reload()) || goOnWithout?.()} height={300} />;
}
