/*
 * Maps the form's routes to pages and handles steps back. The host's `global.back` closes an open
 * layer or is passed on as `goBack`; `goBack` then leaves the form on a first page and returns one
 * page elsewhere. The router also owns the draft of the ticket.
 */
import { useRef } from 'react';
import { Route, Routes, useLocation, useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { useHasSession } from '../../../../core/session/AppContext';
import { closeTopLayer } from '../../../../ui/dialogs/closeTopLayer';
import { CreateTicketPage } from './CreateTicketPage';
import { FeedbackFaqPage } from './FeedbackFaqPage';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';
import { FeedbackTicketCategoryPage } from './FeedbackTicketCategoryPage';
import { TicketCreatedPage } from './TicketCreatedPage';
import type { TicketFields } from './useCreateSupportTicket';

const { goBack, unmount } = INTEGRATION_EVENTS.feedbackForm;
/**
 * Typed as plain strings so that `includes` accepts any `pathname`.
 */
const FIRST_PAGES: string[] = [FeedbackFormRoutes.FAQ, FeedbackFormRoutes.TicketCategory];

interface FeedbackFormRouterProps {
  onDone: () => void;
  onRedirect: (route: string) => void;
}

export function FeedbackFormRouter({ onDone, onRedirect }: FeedbackFormRouterProps) {
  const hasSession = useHasSession();
  const { pathname } = useLocation();
  const navigate = useNavigate();
  // Kept here, above the pages, so it outlives the form when people go back. Being a ref, it
  // changes without a new render.
  const draft = useRef<TicketFields>(undefined);
  // Without a session, the form is a page of the sign-in, which turns the host's way back into `goBack`.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => {
    // The order matters: an open dialog uses up the step back, and the page beneath stays.
    if (hasSession && !closeTopLayer()) dispatchIntegrationEvent(goBack);
  });
  useIntegrationEvent(goBack, () => {
    // From "/ticket-category" the form unmounts; from "/create-ticket" it goes back one entry.
    if (FIRST_PAGES.includes(pathname)) dispatchIntegrationEvent(unmount);
    else navigate(-1);
  });
  return (
    <Routes>
      <Route path={FeedbackFormRoutes.FAQ} element={<FeedbackFaqPage onRedirect={onRedirect} />} />
      <Route path={FeedbackFormRoutes.TicketCategory} element={<FeedbackTicketCategoryPage />} />
      <Route path={FeedbackFormRoutes.CreateTicket} element={<CreateTicketPage draft={draft} />} />
      <Route path={FeedbackFormRoutes.TicketCreated} element={<TicketCreatedPage onDone={onDone} />} />
    </Routes>
  );
}
