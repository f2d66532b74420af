import { lazy, Suspense } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import type { CardWorker } from '../../workerCard/api/employeeCardApi';
import type { Sender } from '../api/postRecords';
import { PersonAvatar } from './PersonAvatar';

interface SenderAvatarProps {
  sender: Sender;
  /** Pixels. */
  size: number;
}

/** The face of somebody who has written something. Where the host has cards on, a tap on it opens theirs. */
export function SenderAvatar({ sender, size }: SenderAvatarProps) {
  const { isEmployeeCardEnabled } = useAppState();
  const worker = { ...sender, memberId: sender.id };
  const picture = <Picture worker={worker} size={size} />;
  if (!isEmployeeCardEnabled) return picture;
  return (
    <Suspense fallback={picture}>
      <LateAvatar worker={worker} size={size} />
    </Suspense>
  );
}

function Picture({ worker, size }: { worker: CardWorker; size: number }) {
  return <PersonAvatar person={worker} size={size} />;
}

/** Without its code a face stays what it is without a card. */
const LateAvatar = lazy(async () => {
  const load = import('../../workerCard/shared/WorkerAvatar');
  return { default: await load.then(({ WorkerAvatar }) => WorkerAvatar).catch(() => Picture) };
});
