import { useCallback } from 'react';
import { useAnnouncementsState } from '../shared/MessengerStateProvider';
import { setCurrentAnnouncementId, type TargetedAnnouncement } from '../state/announcementsState';

const NONE: Partial<TargetedAnnouncement> = {};

/** The open announcement. Without one, an empty record. */
export function useCurrentAnnouncement() {
  const { currentId, entities } = useAnnouncementsState().state;
  return (currentId && entities[currentId]) || NONE;
}

export function useSetCurrentAnnouncementId() {
  const { dispatch } = useAnnouncementsState();
  return useCallback((id: string | null) => dispatch(setCurrentAnnouncementId(id)), [dispatch]);
}
