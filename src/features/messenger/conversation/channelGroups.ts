/** People who came into a conversation together. The channel keeps them in its `data`. */
export interface ChannelGroup {
  displayName: string;
  /** Member ids. */
  usersIds: string[];
}

/** Reads the groups from the `data` of a channel. Others may have written there, too: what is no group is left out. */
export function readChannelGroups(data: string): ChannelGroup[] {
  try {
    const groups: unknown = JSON.parse(data || '[]');
    return Array.isArray(groups) ? groups.filter((group) => Array.isArray(group?.usersIds)) : [];
  } catch {
    return [];
  }
}
