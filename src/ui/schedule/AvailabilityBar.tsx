import styled from '@emotion/styled';
import { placeOnDay } from './placeOnDay';

interface AvailabilityBarProps {
  startMinutes: number;
  endMinutes: number;
  /** "Available", "Unavailable" or "Maybe". */
  type: string;
}

const stripe = 'rgba(255, 255, 255, 0.4)';

const BACKGROUNDS: Record<string, string> = {
  Available: 'rgb(165, 214, 167)',
  Unavailable: `linear-gradient(45deg, ${stripe} 25%, transparent 25% 50%, ${stripe} 50% 75%, transparent 75%), #fcdddc`,
};

/** When somebody can work, as a band on a strip that stands for one day. */
export function AvailabilityBar({ startMinutes, endMinutes, type }: AvailabilityBarProps) {
  const background = BACKGROUNDS[type] ?? '#f3f3f3';
  return <Band style={{ ...placeOnDay(startMinutes, endMinutes), background }} />;
}

const Band = styled.div({ position: 'absolute', height: 30 });
