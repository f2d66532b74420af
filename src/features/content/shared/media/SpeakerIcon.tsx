/*
 * Draws a loudspeaker, with a cross beside it when muted and two waves otherwise.
 */
import { Icon } from '../../../../ui/icons/Icon';

export function SpeakerIcon({ isMuted }: { isMuted: boolean }) {
  return (
    <Icon>
      <path d="M4 9h4l5-4v14l-5-4H4z" />
      <path d={isMuted ? 'm17 9 5 6M22 9l-5 6' : 'M17 9a4 4 0 0 1 0 6M19.5 6a8 8 0 0 1 0 12'} />
    </Icon>
  );
}
