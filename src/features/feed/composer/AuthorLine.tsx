/*
 * Shows the current profile with its picture and name, and the job title and business below, all
 * taken from the app state.
 */
import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import type { Person } from '../../../ui/people/avatarPicture';
import { formatName } from '../../../ui/people/formatName';
import { PersonAvatar } from '../../content/shared/PersonAvatar';

/** Who writes, as readers will see it. */
export function AuthorLine() {
  const { profile, business } = useAppState();
  const person = profile as (Person & { displayName?: string }) | undefined;
  // Only a missing display name leads to `formatName`; an empty one is kept.
  const name = person?.displayName ?? formatName(person ?? {});
  // `filter` drops what is missing, so the @ stands only between two parts: "Cook" and "Pier Café"
  // give "Cook @ Pier Café", and "Cook" alone stays "Cook".
  return (
    <Line>
      <PersonAvatar person={person} size={32} />
      <div>
        <Name>{name}</Name>
        {[profile?.jobTitle, business?.displayName].filter(Boolean).join(' @ ')}
      </div>
    </Line>
  );
}

const Line = styled.div(({ theme }) => ({
  flex: '1 1 200px',
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minWidth: 0,
  color: theme.colors.historyRecordDescription,
  fontSize: '0.75rem',
  lineHeight: 1.35,
  overflowWrap: 'anywhere',
}));

const Name = styled.strong(({ theme }) => ({
  display: 'block',
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
  fontWeight: 500,
}));
