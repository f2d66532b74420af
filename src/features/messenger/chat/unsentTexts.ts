export interface Draft {
  message: string;
  attachments: File[];
}

/** What somebody is writing in each conversation. It is still there after a look into another one. */
export function createUnsentTexts() {
  const drafts = new Map<string, Draft>();
  const edits = new Map<string, Map<number, string>>();
  /** Conversations that this person is no longer in: what was being written there can't be sent. */
  const goneUrls = new Set<string>();

  return {
    drafts,
    /** The new texts of messages that are being changed, by message. */
    editsOf(url: string) {
      const texts = edits.get(url) ?? new Map<number, string>();
      edits.set(url, texts);
      return texts;
    },
    /** To be called when somebody is in a conversation: whoever has left may be invited again. */
    enter: (url: string) => void goneUrls.delete(url),
    leave: (url: string) => void goneUrls.add(url),
    isDirty: () =>
      [...edits].some(([url, texts]) => !goneUrls.has(url) && texts.size) ||
      [...drafts].some(
        ([url, { message, attachments }]) => !goneUrls.has(url) && (message || attachments.length),
      ),
  };
}
