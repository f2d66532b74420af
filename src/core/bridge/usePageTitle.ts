import { useEffect } from 'react';
import { dispatchIntegrationEvent } from './bridge';
import { INTEGRATION_EVENTS } from './integrationEvents';

/** Has the host show a title above the page; an empty text shows none. */
export function usePageTitle(title: string) {
  useEffect(() => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.pageTitleChanged, title), [title]);
}
