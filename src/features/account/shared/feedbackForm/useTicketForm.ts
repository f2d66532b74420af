import { type RefObject, useEffect, useRef, useState } from 'react';
import { useDraftForm } from '../../../../ui/forms/useDraftForm';
import { TYPING_PAUSE_MS } from '../../../person/shared/accountFields/accountFieldRules';
import type { TicketFields } from './useCreateSupportTicket';
import { useKnownPerson } from './useKnownPerson';

/** Keeps what has been typed when somebody leaves the form, until the form is open again. */
export type TicketDraft = RefObject<TicketFields | undefined>;

/** The form of a ticket. It asks only for what is not `known` at its start. */
export function useTicketForm(draft: TicketDraft) {
  const person = useKnownPerson();
  const [known] = useState(person);
  const form = useDraftForm<TicketFields>('ticket', {
    mode: 'onChange',
    delayError: TYPING_PAUSE_MS,
    defaultValues: { ...known, description: '', attachments: [] },
  });
  const { getValues, reset } = form;
  const isSent = useRef(false);

  useEffect(() => {
    if (draft.current) reset(draft.current, { keepDefaultValues: true });
    draft.current = undefined;
    return () => {
      if (!isSent.current) draft.current = getValues();
    };
  }, [draft, getValues, reset]);

  /** Sends the ticket. When that fails after somebody has left the form, the draft has it. */
  async function sendWith(send: (fields: TicketFields) => Promise<unknown>, fields: TicketFields) {
    isSent.current = true;
    draft.current = undefined;
    try {
      await send(fields);
    } catch (error) {
      isSent.current = false;
      draft.current = fields;
      throw error;
    }
  }

  return { form, known, sendWith };
}
