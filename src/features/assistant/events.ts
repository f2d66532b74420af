declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'chatCopilot:close': undefined;
    'chatCopilot:open': unknown;
    'chatCopilot:recordingRemove': undefined;
    'chatCopilot:recordingStart': undefined;
    'chatCopilot:recordingStop': undefined;
    'chatCopilot:setMessageRequestText': { content: string };
    'chatCopilot:setMessageRequestVoice': { content: unknown };
  }
}

export {};
