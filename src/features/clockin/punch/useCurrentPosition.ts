import type { Position } from '../api/clockinCalls';
import { usePosition } from './PositionProvider';

/** Where the device was last. */
export function useCurrentPosition() {
  const [currentPosition] = usePosition();
  return currentPosition;
}

export function useSetCurrentPosition() {
  const [, setPosition] = usePosition();
  return setPosition;
}

/** A position as the server takes it: empty while nobody knows it. */
export const toPosition = ({ lat, lng }: { lat: number | null; lng: number | null }): Position =>
  lat === null || lng === null ? {} : { lat, lng };
