/*
 * Adds the assistant's events, with the type of each one's detail, to the bridge's EventDetails by
 * declaration merging. It holds types only, so nothing runs here.
 */
import type { CopilotTopic } from '../../core/vocabulary/CopilotTopic';

export interface CopilotOpening {
  topic: CopilotTopic;
  /** The phone shows nothing without a week. */
  startOfWeek?: string;
  endOfWeek?: string;
  shiftId?: string;
}

/**
 * This extends the existing interface only because the file is itself a module, through its import
 * and export.
 */
declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** @closes */
    'chatCopilot:close': undefined;
    'chatCopilot:createSessionError': undefined;
    /** @question */
    'chatCopilot:onOpen': undefined;
    'chatCopilot:open': CopilotOpening;
    'chatCopilot:recordingRemove': undefined;
    'chatCopilot:recordingStart': undefined;
    'chatCopilot:recordingStop': undefined;
    /** Whatever the answer says of the change. */
    'chatCopilot:refreshSchedule': unknown;
    'chatCopilot:setMessageRequestText': { content: string };
    'chatCopilot:setMessageRequestVoice': { content: unknown };
  }
}
