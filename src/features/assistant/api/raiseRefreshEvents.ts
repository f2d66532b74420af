import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import type { CopilotReplyAction } from './copilotRecords';

/** By the kind of a changed record, the event on which the host loads it again. */
const copilotRefreshEvents: Partial<Record<string, 'chatCopilot:refreshSchedule'>> = {
  Schedule: INTEGRATION_EVENTS.chatCopilot.refreshSchedule,
};

/** Tells the host what has changed. Gives false when there was nothing to tell. */
export function raiseRefreshEvents(actions: CopilotReplyAction[] = []) {
  const changes = actions.flatMap(({ refresh }) =>
    (refresh?.entities ?? []).map((entity) => ({
      event: copilotRefreshEvents[entity],
      detail: refresh?.attributes,
    })),
  );
  for (const { event, detail } of changes) if (event) dispatchIntegrationEvent(event, detail);
  return changes.some(({ event }) => event);
}
