/** Whether the chat service has said no. Its codes begin as the status of an answer does. */
export const isChatRefusal = (error: unknown) =>
  String((error as { code?: number } | undefined)?.code).startsWith('4');
