import { useState } from 'react';
import { useUnmountAwareForm } from '../../../../ui/forms/useUnmountAwareForm';
import type { TicketFields } from './useCreateSupportTicket';
import { useKnownPerson } from './useKnownPerson';

/** The form of a ticket. It asks only for what is not `known` at its start. */
export function useTicketForm() {
  const person = useKnownPerson();
  const [known] = useState(person);
  const form = useUnmountAwareForm<TicketFields>({
    mode: 'onChange',
    defaultValues: { ...known, description: '', attachments: [] },
  });
  return { form, known };
}
