import type { ReactNode } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { useQuestionnaire } from '../questions/useQuestionnaire';

/** Draws a screen once its questionnaire is there. */
export function QuestionnaireGate({ id, children }: { id?: string; children: ReactNode }) {
  const { isReady, hasFailed, reload } = useQuestionnaire(id);
  if (isReady) return children;
  return hasFailed ? <ErrorView reload={reload} height={300} /> : <ClockInLoadingScreen />;
}
