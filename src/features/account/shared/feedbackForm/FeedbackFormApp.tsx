import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useHasSession } from '../../../../core/session/AppContext';
import { FlowRouter } from '../../../../ui/navigation/FlowRouter';
import { FeedbackFormRouter } from './FeedbackFormRouter';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';

const { redirect, unmount } = INTEGRATION_EVENTS.feedbackForm;

interface FeedbackFormAppProps {
  /** Called when people close the last page. Without it, the host closes the form. */
  onDone?: () => void;
  /** Opens a page of the sign-in; without it, the host does. */
  onRedirect?: (route: string) => void;
}

/** Help from support: answers for people who can't sign in, and a form. Its pages have a router of their own. */
export function FeedbackFormApp({
  onDone = () => dispatchIntegrationEvent(unmount),
  onRedirect = (route) => dispatchIntegrationEvent(redirect, route),
}: FeedbackFormAppProps) {
  const hasSession = useHasSession();
  return (
    <FlowRouter initialRoute={hasSession ? FeedbackFormRoutes.TicketCategory : FeedbackFormRoutes.FAQ}>
      <Frame>
        <FeedbackFormRouter onDone={onDone} onRedirect={onRedirect} />
      </Frame>
    </FlowRouter>
  );
}

const Frame = styled.div(({ theme }) => ({
  width: '90%',
  maxWidth: 600,
  marginInline: 'auto',
  paddingBlock: '50px 24px',
  [`@media ${theme.themeDevices.sm}`]: { paddingBlockStart: 60 },
}));
