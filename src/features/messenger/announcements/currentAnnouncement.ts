/*
 * Gives components the open announcement, whether it is the signed-in person's own, and a way to
 * open another by its id.
 */
import { useCallback } from 'react';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useAnnouncementsState, useMessengerDispatch } from '../shared/MessengerStateProvider';
import { setCurrentAnnouncementId, type TargetedAnnouncement } from '../state/announcementsState';

/** The open announcement, if there is one. */
export function useCurrentAnnouncement(): TargetedAnnouncement | undefined {
  const { currentId, entities } = useAnnouncementsState();
  return entities[currentId ?? ''];
}

/** Whether the signed-in person has sent the announcement. */
export function useIsOwnAnnouncement({ sender }: TargetedAnnouncement) {
  const memberId = useCurrentProfile()?.memberId;
  // Without the first check, a missing member id would equal a missing sender id, and the
  // announcement would count as one's own.
  return Boolean(memberId) && memberId === sender?.id;
}

export function useSetCurrentAnnouncementId() {
  const dispatch = useMessengerDispatch();
  return useCallback((id: string | null) => dispatch(setCurrentAnnouncementId(id)), [dispatch]);
}
