/*
 * Styles the text inside a message, either plain text or HTML made from Markdown.
 */
import styled from '@emotion/styled';

interface TextProps {
  outgoing?: boolean;
  /** It holds rendered Markdown. */
  styleRevert?: boolean;
}

/**
 * The Markdown styles come last, so that their normal white space replaces pre-wrap; otherwise the
 * line breaks between the tags would show as extra gaps. They are declared further down, which
 * works because this function runs only at rendering, when the module has loaded.
 */
export const CopilotMessageText = styled.div<TextProps>(({ outgoing, styleRevert }) => ({
  color: outgoing ? '#fff' : '#44566c',
  fontSize: '0.875rem',
  fontWeight: 400,
  lineHeight: 1.45,
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
  '& a': { color: '#0087e3', fontSize: '0.75rem', textDecoration: 'none', cursor: 'pointer' },
  '& a:hover': { textDecoration: 'underline' },
  ...(styleRevert && markdownStyles),
}));

/**
 * The margin of the last element is taken away three levels down, so the nesting of the rendered
 * blocks matters here.
 */
const markdownStyles = {
  whiteSpace: 'normal',
  '& :is(p, ul, ol, pre, table, blockquote, h3, h4, h5, h6)': { margin: '0 0 8px' },
  '& > :last-child > :first-of-type > :last-child': { marginBottom: 0 },
  '& :is(h3, h4, h5, h6)': { fontSize: '0.9375rem', fontWeight: 500 },
  '& :is(ul, ol)': { paddingInlineStart: 20 },
  '& li': { marginBlock: 2 },
  '& li > p': { margin: 0 },
  '& img': { maxWidth: '100%' },
  '& :is(code, pre)': { fontFamily: 'ui-monospace, monospace', fontSize: '0.75rem' },
  // Code and tables keep their lines and scroll by themselves.
  '& pre': { padding: 10, borderRadius: 6, background: '#fff', overflowX: 'auto', unicodeBidi: 'plaintext' },
  '& .table-container': { overflowX: 'auto' },
  '& table': { borderCollapse: 'collapse', overflowWrap: 'normal' },
  '& :is(th, td)': { padding: '6px 10px', border: '1px solid #c4cdd5', textAlign: 'start' },
  '& th': { fontWeight: 500 },
} as const;
