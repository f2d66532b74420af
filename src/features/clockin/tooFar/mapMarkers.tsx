/*
 * Draws the two markers that the plain map and the street map share. Each is positioned absolutely
 * and shifts itself by a transform, so the caller only has to put an element at the point.
 */
import styled from '@emotion/styled';
import { Icon } from '../../../ui/icons/Icon';

const COLOR = 'rgba(36, 35, 101, 1)';

/** A pin whose tip marks the place, with the name below it. */
export function LocationMarker({ name }: { name?: string }) {
  // The view box ends at y = 23, just below the tip at 22, so lifting the 2rem icon by its own
  // height brings the tip to the point.
  return (
    <Pin>
      <Icon size={28} color={COLOR} viewBox="3.5 1 17 22">
        <path d="M12 22c5-5.5 8-9 8-12.5a8 8 0 0 0-16 0C4 13 7 16.5 12 22Z" fill="#fff" />
        <circle cx="12" cy="9.5" r="2.5" fill={COLOR} />
      </Icon>
      <Caption>{name}</Caption>
    </Pin>
  );
}

export function WorkerMarker() {
  return (
    <Person>
      <Icon size={28} color={COLOR}>
        <circle cx="12" cy="7" r="4" fill="#fff" />
        <path d="M4 21c0-4.5 3.5-7.5 8-7.5s8 3 8 7.5Z" fill="#fff" />
      </Icon>
    </Person>
  );
}

/** The tip of the pin is where this element is placed. */
const Pin = styled.div({
  position: 'absolute',
  width: 150,
  transform: 'translate(-50%, -2rem)',
  textAlign: 'center',
  '& svg': { display: 'block', width: '2rem', height: '2rem', marginInline: 'auto' },
});

const Caption = styled.span({
  padding: '0 4px',
  borderRadius: 4,
  background: 'rgba(255, 255, 255, 0.85)',
  color: '#25282b',
  fontSize: '0.75rem',
  fontWeight: 700,
});

/**
 * Centred on the point in both directions, unlike the pin, which stands above it.
 */
const Person = styled.div({
  position: 'absolute',
  transform: 'translate(-50%, -50%)',
  '& svg': { display: 'block', width: '2rem', height: '2rem' },
});
