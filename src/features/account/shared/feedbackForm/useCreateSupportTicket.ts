/*
 * Creates or updates the support desk's user, uploads the files and the log side by side, then
 * creates a ticket that refers to them by id and token. The last step goes through `sendOnce`,
 * which is told when two tickets count as the same and whom to ask in doubt. `isAsking` is true
 * while that question is open.
 */
import { useState } from 'react';
import { generateRequestId } from '../../../../core/rest/generateRequestId';
import { sendOnce } from '../../../../core/rest/sendOnce';
import { useTavrinProfile } from '../../../../core/session/AppContext';
import { useOpenDialog } from '../../../../ui/dialogs/useOpenDialog';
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

/** The person has decided against sending a ticket again that may have arrived. */
export class NotSentAgain extends Error {}

const loadQuestion = async () => (await import('./SendAgainDialog')).SendAgainDialog;

/** Sends a ticket with its files and the app's log: all of it, or it fails. */
export function useCreateSupportTicket(productArea: string) {
  const { tavrinProfileId = '' } = useTavrinProfile();
  const [createOrUpdateUser] = useCreateOrUpdateUserMutation();
  const [uploadAttachments] = useUploadAttachmentsMutation();
  const [createTicket] = useCreateTicketMutation();
  const requestLogToken = useRequestDeviceLogsToken();
  const openDialog = useOpenDialog();
  const [isAsking, setIsAsking] = useState(false);
  // React calls the generator once per mounted form, so a second try from the same form carries
  // the same id.
  const [formId] = useState(generateRequestId);

  /** Asks the person after a lost answer: we can't look up in the support desk whether the ticket has arrived. */
  async function askWhetherToSend(email: string) {
    setIsAsking(true);
    const isWanted = await openDialog(loadQuestion, { email });
    setIsAsking(false);
    // A class of its own lets the caller tell this decision from a failed call.
    if (!isWanted) throw new NotSentAgain();
    return undefined;
  }

  async function createSupportTicket({ name, email, companyName, description, attachments }: TicketFields) {
    // Has to come first, as the ticket needs the user's id and organization. `unwrap` turns a
    // failed call into a throw, so nothing is uploaded without a user.
    const user = await createOrUpdateUser({ name, email, enterpriseDisplayName: companyName }).unwrap();
    // One failed upload rejects both, so no ticket goes out with files missing. A log that merely
    // gave no token is left out of the list below.
    const [fileTokens, logToken] = await Promise.all([
      uploadAttachments(attachments).unwrap(),
      requestLogToken(),
    ]);
    const ticket = {
      description,
      productArea,
      companyName,
      tavrinUserId: tavrinProfileId,
      userId: user.id,
      organizationId: user.organization_id,
      attachmentsTokens: logToken ? [...fileTokens, logToken] : fileTokens,
    };
    await sendOnce({
      name: `ticket of ${email}`,
      sent: { formId, description },
      // Either match is enough: the same form with reworded text matches by id, the same text from
      // a form opened anew matches by description.
      isAgain: (earlier) => earlier.formId === formId || earlier.description === description,
      noteBefore: () => undefined,
      send: () => createTicket(ticket).unwrap(),
      findArrived: () => askWhetherToSend(email),
    });
  }

  return { createSupportTicket, isAsking };
}
