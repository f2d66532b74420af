/*
 * Draws a title with an optional line below it; `dir="auto"` lets the browser take the reading
 * direction from the text.
 */
import styled from '@emotion/styled';

export function QuestionnaireHeader({ title, subtitle }: { title?: string; subtitle?: string }) {
  return (
    <Header dir="auto">
      <h1>{title}</h1>
      {subtitle && <p>{subtitle}</p>}
    </Header>
  );
}

const Header = styled.header(({ theme }) => ({
  padding: '16px 16px 12px',
  '& h1': { margin: 0, color: theme.colors.darkTitle, fontSize: '1.25rem', fontWeight: 700 },
  '& p': { margin: '4px 0 0' },
}));
