/**
 * Paths shared by the form's router and the pages that navigate.
 */
export const FeedbackFormRoutes = {
  FAQ: '/FAQ',
  TicketCategory: '/ticket-category',
  CreateTicket: '/create-ticket',
  TicketCreated: '/ticket-created',
} as const;
