import { useEffect } from 'react';
import { useDraftForm } from '../../../ui/forms/useDraftForm';
import { useChat } from '../chat/ChatProvider';
import type { Draft } from '../chat/unsentTexts';

const EMPTY: Draft = { message: '', attachments: [] };

/** What is being written to a conversation. It is still there after a look into another one. */
export function useMessageForm(url: string) {
  const { outbox } = useChat();
  const form = useDraftForm<Draft>(`message ${url}`, { defaultValues: EMPTY }, true);
  const { reset, getValues } = form;

  useEffect(() => {
    const draft = outbox?.texts.drafts.get(url);
    // The form still compares itself with an empty one, so that the draft counts as something to lose.
    if (draft) reset(draft, { keepDefaultValues: true });
    return () => void outbox?.texts.drafts.set(url, getValues());
  }, [outbox, url, reset, getValues]);

  function send() {
    // Until the chat is connected, nobody could take the message: it stays in the field.
    if (!outbox) return;
    const { message, attachments } = getValues();
    reset(EMPTY);
    const files = attachments.map((file) => ({ message: '', customType: findCustomType(file), file }));
    outbox.send(url, message.trim() ? [{ message, customType: 'user' }, ...files] : files);
  }

  return { form, send };
}

function findCustomType({ type }: File) {
  return ['image', 'video'].find((kind) => type.startsWith(kind)) ?? 'raw';
}
