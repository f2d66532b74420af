/*
 * Draws one section of a page as a white card: a header with a title, a text and an optional
 * button, then whatever content the caller puts below. The title also names the section to screen
 * readers.
 */
import styled from '@emotion/styled';
import { type ReactNode, useId } from 'react';

interface SecuritySectionCardProps {
  title: string;
  /** Makes the card's title the heading of the page, which has no other. */
  isFirst?: boolean;
  description: string;
  /** Stands at the end of the header. */
  button?: ReactNode;
  children?: ReactNode;
}

export function SecuritySectionCard(props: SecuritySectionCardProps) {
  const { title, isFirst, description, button, children } = props;
  // An id of its own for each card lets several stand on one page without one taking another's
  // title as its name.
  const titleId = useId();
  const Title = isFirst ? 'h1' : 'h2';
  return (
    <Card aria-labelledby={titleId}>
      <Header>
        <div>
          <Title id={titleId}>{title}</Title>
          <p>{description}</p>
        </div>
        {button}
      </Header>
      {children}
    </Card>
  );
}

const Card = styled.section({
  marginBlockEnd: 20,
  padding: 20,
  border: '1px solid #fcfcfc',
  borderRadius: 6,
  background: '#fff',
  boxShadow: '0 1px 4px rgba(36, 35, 101, 0.1)',
});

/**
 * The space below goes when the header is the card's last element, as in a card without children.
 * Both heading levels get the same look, so `isFirst` changes nothing visible.
 */
const Header = styled.header(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'row' : 'column',
  alignItems: theme.isConsole ? 'center' : 'start',
  justifyContent: 'space-between',
  gap: 16,
  '&:not(:last-child)': { marginBlockEnd: 16 },
  '& h1, & h2': { margin: 0, fontSize: '1rem', fontWeight: 500 },
  '& p': { margin: '4px 0 0', color: theme.colors.tableCell, fontSize: '0.75rem', lineHeight: 1.5 },
}));
