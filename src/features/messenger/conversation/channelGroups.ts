/** People who came into a conversation together. The channel keeps this. */
export interface ChannelGroup {
  displayName: string;
  /** Member ids. */
  usersIds: string[];
}

/** Reads what a channel keeps. Others may have written there, too. */
export function readChannelGroups(data: string): ChannelGroup[] {
  try {
    const groups: unknown = JSON.parse(data || '[]');
    return Array.isArray(groups) ? groups.filter((group) => Array.isArray(group?.usersIds)) : [];
  } catch {
    return [];
  }
}
