/** Loads with every page: names and loaders only. */
export const assistantScreens = {
  ChatCopilot: async () => (await import('./screen/ChatCopilot')).ChatCopilot,
};
