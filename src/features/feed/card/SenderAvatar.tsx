import { lazy, Suspense } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { keepLoading } from '../../../loading/keepLoading';
import type { Sender } from '../../content/api/contentRecords';
import { PersonAvatar } from '../../content/shared/PersonAvatar';

interface SenderAvatarProps {
  sender: Sender;
  /** Pixels. */
  size: number;
}

/** The face of somebody who has written something. Where the host has employee cards on, a tap opens that person's. */
export function SenderAvatar({ sender, size }: SenderAvatarProps) {
  const { isEmployeeCardEnabled } = useAppState();
  const picture = <PersonAvatar person={sender} size={size} />;
  if (!isEmployeeCardEnabled) return picture;
  return (
    <Suspense fallback={picture}>
      <WorkerAvatar worker={{ ...sender, memberId: sender.id }} size={size} />
    </Suspense>
  );
}

const WorkerAvatar = lazy(async () => ({
  default: (await keepLoading(() => import('../../workerCard/shared/WorkerAvatar'))).WorkerAvatar,
}));
