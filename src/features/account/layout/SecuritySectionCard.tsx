import styled from '@emotion/styled';
import { type ReactNode, useId } from 'react';

interface SecuritySectionCardProps {
  title: string;
  description: string;
  /** Stands at the end of the header. */
  button?: ReactNode;
  children?: ReactNode;
}

export function SecuritySectionCard({ title, description, button, children }: SecuritySectionCardProps) {
  const titleId = useId();
  return (
    <Card aria-labelledby={titleId}>
      <Header>
        <div>
          <h2 id={titleId}>{title}</h2>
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

const Header = styled.header(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'row' : 'column',
  alignItems: theme.isConsole ? 'center' : 'start',
  justifyContent: 'space-between',
  gap: 16,
  '&:not(:last-child)': { marginBlockEnd: 16 },
  '& h2': { margin: 0, fontSize: '1rem', fontWeight: 500 },
  '& p': { margin: '4px 0 0', color: theme.colors.tableCell, fontSize: '0.75rem', lineHeight: 1.5 },
}));
