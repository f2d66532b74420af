import { useTavrinProfile } from '../../../../core/session/AppContext';
import {
  useCreateOrUpdateUserMutation,
  useCreateTicketMutation,
  useUploadAttachmentsMutation,
} from '../../api/feedbackFormApi';
import { useRequestDeviceLogsToken } from './useRequestDeviceLogsToken';

export interface TicketFields {
  name: string;
  email: string;
  companyName: string;
  description: string;
  attachments: File[];
}

/** Sends a ticket with its files and the app's log: all of it, or it fails. */
export function useCreateSupportTicket(productArea: string) {
  const { tavrinProfileId = '' } = useTavrinProfile();
  const [createOrUpdateUser] = useCreateOrUpdateUserMutation();
  const [uploadAttachments] = useUploadAttachmentsMutation();
  const [createTicket] = useCreateTicketMutation();
  const requestLogToken = useRequestDeviceLogsToken();

  return async ({ name, email, companyName, description, attachments }: TicketFields) => {
    const user = await createOrUpdateUser({ name, email, enterpriseDisplayName: companyName }).unwrap();
    const [fileTokens, logToken] = await Promise.all([
      uploadAttachments(attachments).unwrap(),
      requestLogToken(),
    ]);
    await createTicket({
      description,
      productArea,
      companyName,
      tavrinUserId: tavrinProfileId,
      userId: user.id,
      organizationId: user.organization_id,
      attachmentsTokens: logToken ? [...fileTokens, logToken] : fileTokens,
    }).unwrap();
  };
}
