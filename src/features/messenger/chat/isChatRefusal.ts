/** Whether the chat service has refused a call. The codes of its refusals begin with 4, as those of HTTP do. */
export const isChatRefusal = (error: unknown) =>
  String((error as { code?: number } | undefined)?.code).startsWith('4');
