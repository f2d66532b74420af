import { useEffect, useState } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { encodeBase64 } from '../../../../ui/text/encodeBase64';
import { buildChatContext } from '../../../assistant/shared/buildChatContext';
import { useLazyTranslateMessageWithChunkedStreamQuery } from '../../api/writingAssistantApi';
import type { TranslationCategory } from '../copilotVocabulary';

/**
 * A text in the language of the screen, asked for when somebody opens it first. It grows while it is being written.
 * When that breaks off, the translation closes with a message, and opening it asks again.
 */
export function useTranslation(
  text: string,
  translationCategory: TranslationCategory,
  extraContext?: Record<string, unknown>,
) {
  const { getAppState } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [translate, { currentData: reply }] = useLazyTranslateMessageWithChunkedStreamQuery();
  const [isOpen, setIsOpen] = useState(false);
  const [attempt, setAttempt] = useState(1);
  const hasFailed = Boolean(reply?.hasFailed || (reply?.isStreamDone && !reply.responseText));

  useEffect(() => {
    if (!isOpen || !hasFailed) return;
    setIsOpen(false);
    setAttempt((failed) => failed + 1);
    showMessage('error');
  }, [isOpen, hasFailed, showMessage]);

  function toggle() {
    setIsOpen(!isOpen);
    if (isOpen) return;
    const context = {
      ...buildChatContext(getAppState(), 'Translation'),
      translationCategory,
      ...extraContext,
    };
    translate({ message: encodeBase64(text), context, attempt }, true);
  }

  return { isOpen, toggle, translatedText: (!hasFailed && reply?.responseText) || '' };
}
