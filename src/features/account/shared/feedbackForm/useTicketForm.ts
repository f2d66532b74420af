import { useState } from 'react';
import { useAppState, useHasSession, useTavrinProfile } from '../../../../core/session/AppContext';
import { useUnmountAwareForm } from '../../../../ui/forms/useUnmountAwareForm';
import type { TicketFields } from './useCreateSupportTicket';

/** The form of a ticket. Whoever has signed in need not say who they are, unless we don't know. */
export function useTicketForm() {
  const hasSession = useHasSession();
  const { enterpriseData } = useAppState();
  const { firstName = '', lastName = '', email = '' } = useTavrinProfile();
  const [known] = useState(() => ({
    name: hasSession ? `${firstName} ${lastName}`.trim() : '',
    email: (hasSession && email) || '',
    companyName: (hasSession && enterpriseData?.displayName) || '',
  }));
  const form = useUnmountAwareForm<TicketFields>({
    mode: 'onChange',
    defaultValues: { ...known, description: '', attachments: [] },
  });
  return { form, known, hasSession };
}
