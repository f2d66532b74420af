import { useEffect, useEffectEvent, useState } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { encodeBase64 } from '../../../../ui/text/encodeBase64';
import { buildChatContext } from '../../../assistant/shared/buildChatContext';
import { useLazyTranslateMessageWithChunkedStreamQuery } from '../../api/writingAssistantApi';
import type { TranslationCategory } from '../writingHelpVocabulary';

/**
 * A text in the language of the screen, open from the start. It grows while it is being written.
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
  const [isOpen, setIsOpen] = useState(true);
  const [attempt, setAttempt] = useState(1);
  const hasFailed = Boolean(reply?.hasFailed || (reply?.isStreamDone && !reply.responseText));

  useEffect(() => {
    if (!isOpen || !hasFailed) return;
    setIsOpen(false);
    setAttempt((failed) => failed + 1);
    showMessage('error');
  }, [isOpen, hasFailed, showMessage]);

  function ask() {
    const context = {
      ...buildChatContext(getAppState(), 'Translation'),
      translationCategory,
      ...extraContext,
    };
    translate({ message: encodeBase64(text), context, attempt }, true);
  }
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);

  function toggle() {
    setIsOpen(!isOpen);
    if (!isOpen) ask();
  }

  return { isOpen, toggle, translatedText: (!hasFailed && reply?.responseText) || '' };
}
