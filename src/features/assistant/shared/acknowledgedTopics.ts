import { useCallback } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { StoredUserKey } from '../../../core/vocabulary/StoredUserKey';

/** Whoever agrees to one of these agrees to both. */
const WRITING_TOPICS: string[] = [CopilotTopic.Announcements, CopilotTopic.Communications];

/** Whether the greeting comes first. */
export const isTopicUnacknowledged = (acknowledgedTopics: string[] | undefined, topic: CopilotTopic) =>
  !acknowledgedTopics?.includes(topic);

/** Remembers here that somebody has agreed to a topic's terms; the server has to be told as well. */
export function useAcknowledgeTopic() {
  const { getAppState, isConsole, updateProfile } = useAppContext();
  return useCallback(
    (topic: CopilotTopic) => {
      const add = (known: string[] = []) => ({
        acknowledgedTopics: [...known, ...(WRITING_TOPICS.includes(topic) ? WRITING_TOPICS : [topic])],
      });
      const user =
        isConsole && appKeyValueStore2.get<{ acknowledgedTopics?: string[] }>(StoredUserKey.LoggedInUser);
      if (user)
        appKeyValueStore2.set(StoredUserKey.LoggedInUser, { ...user, ...add(user.acknowledgedTopics) });
      updateProfile(add(getAppState().profile?.acknowledgedTopics));
    },
    [getAppState, isConsole, updateProfile],
  );
}
