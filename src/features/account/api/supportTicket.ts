import { getEnvironment, getPlatform } from '../../../core/platform/platform';
import type { RootState } from '../../../core/store/rootState';

/** The support desk's own numbers for the fields that we add to its tickets. */
export const SupportDeskFieldId = {
  type: 360006619733,
  environment: 360047823394,
  productArea: 360012945493,
  severity: 360048702734,
  platform: 360048492853,
  platformVersion: 13465861546647,
  userAgent: 13465984228119,
  tavrinUserId: 13466017013399,
  customer: 360057593433,
};

export interface FeedbackTicket {
  description: string;
  attachmentsTokens: string[];
  /** The `id` and `organization_id` of the support desk's user. */
  userId: number;
  organizationId: number;
  productArea: string;
  companyName: string;
  /** The id of the personal profile. */
  tavrinUserId?: string;
}

/** The ticket as the support desk takes it, with what it needs to know of the device and the app. */
export function buildTicket(ticket: FeedbackTicket, { apiPath, appVersion }: RootState['app']) {
  const customFields = {
    environment: getEnvironment(apiPath),
    productArea: ticket.productArea,
    platform: getPlatform(),
    platformVersion: appVersion,
    userAgent: navigator.userAgent,
    tavrinUserId: ticket.tavrinUserId,
    customer: ticket.companyName,
  };
  return {
    ticket: {
      comment: { body: ticket.description, uploads: ticket.attachmentsTokens },
      requester_id: ticket.userId,
      subject: `Employee Feedback from Customer ${ticket.companyName}`,
      organization_id: ticket.organizationId,
      custom_fields: Object.entries(customFields).map(([name, value]) => ({
        id: SupportDeskFieldId[name as keyof typeof customFields],
        value,
      })),
    },
  };
}
