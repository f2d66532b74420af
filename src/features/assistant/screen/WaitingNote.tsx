/*
 * Shows a spinner until an answer begins, with words that depend on the exchange. The first one in
 * an in-situ topic names the week being summarised, the first one in another topic has no words,
 * and later ones say after two seconds that the assistant is thinking.
 */
import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { CopilotMessageText } from '../shared/CopilotMessageText';
import { CopilotSpinner } from '../shared/copilotParts';
import { inSituCopilotChats } from '../shared/copilotVocabulary';
import { useOpening } from './copilotHooks';
import { formatWeek } from './formatWeek';

const THINKING_AFTER_MS = 2000;

/** Stands in place of an answer that hasn't begun. */
export function WaitingNote({ topic, isFirst }: { topic: CopilotTopic; isFirst: boolean }) {
  const { t } = useTexts('chatCopilot');
  const { startOfWeek, endOfWeek } = useOpening();
  const [isLong, setIsLong] = useState(false);
  // An answer that begins after half a second removes the note, and the cleanup then cancels the
  // timer, which would otherwise fire for nothing.
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), THINKING_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const isSummary = isFirst && inSituCopilotChats.includes(topic);
  return (
    <Line role="status">
      {isSummary &&
        t('generating-summary-for-in-situ-copilot', {
          topic: t('schedule-lower-case'),
          ...formatWeek(startOfWeek, endOfWeek),
        })}
      <CopilotSpinner size={18} />
      {isLong && !isFirst && t('thinking')}
    </Line>
  );
}

const Line = styled(CopilotMessageText)({ display: 'flex', alignItems: 'center', gap: 8 });
