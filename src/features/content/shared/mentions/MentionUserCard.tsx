/*
 * Sets an avatar beside a person's name, role and place. The avatar is hidden from screen readers,
 * as the name stands next to it in words.
 */
import styled from '@emotion/styled';
import { InitialsAvatar } from '../../../../ui/people/InitialsAvatar';
import { cutLabel } from '../../../../ui/text/cutLabel';
import { nameInitials } from '../../../../ui/text/letterCase';

interface MentionUserCardProps {
  displayName: string;
  role?: string;
  locationDisplayName?: string;
  pictureUrl?: string;
}

/** Who somebody is, in two lines. */
export function MentionUserCard({
  displayName,
  role,
  locationDisplayName,
  pictureUrl,
}: MentionUserCardProps) {
  // The sign between role and place appears only when both are there; with neither, the second
  // line is empty.
  return (
    <Card>
      <InitialsAvatar src={pictureUrl} alt={displayName} size="small" aria-hidden />
      <Lines>
        <strong>{cutLabel(displayName)}</strong>
        <Role>{[role, locationDisplayName].filter(Boolean).join(' @ ')}</Role>
      </Lines>
    </Card>
  );
}

const Card = styled.div({ display: 'flex', alignItems: 'center', gap: 10, padding: 10 });

/**
 * 15 / 16 gives 0.9375rem, which is 15 pixels at a root size of 16.
 */
const Lines = styled.div({ minWidth: 0, fontSize: `${15 / 16}rem`, overflowWrap: 'anywhere' });

const Role = styled.div(({ theme }) => ({
  color: theme.colors.textSecondary,
  fontSize: '0.875rem',
  ...nameInitials,
}));
