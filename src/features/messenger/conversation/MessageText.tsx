import styled from '@emotion/styled';
import { useMemo } from 'react';
import { splitLinks } from './splitLinks';

interface MessageTextProps {
  text: string;
  incoming: boolean;
}

/** What somebody has written, with its addresses as links. It is never read as markup. */
export function MessageText({ text, incoming }: MessageTextProps) {
  const pieces = useMemo(() => splitLinks(text), [text]);
  return (
    <Bubble incoming={incoming} dir="auto">
      {pieces.map((piece, index) =>
        piece.href ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have nothing but their order.
          <a key={index} href={piece.href} target="_blank" rel="noopener noreferrer">
            {piece.text}
          </a>
        ) : (
          piece.text
        ),
      )}
    </Bubble>
  );
}

export const Bubble = styled('div', { shouldForwardProp: (name) => name !== 'incoming' })<{
  incoming: boolean;
}>(({ theme, incoming }) => ({
  minWidth: 0,
  padding: '8px 12px',
  border: `1px solid ${incoming ? theme.colors.tavrinCtaColor : theme.colors.channelList}`,
  borderRadius: 8,
  [incoming ? 'borderEndStartRadius' : 'borderEndEndRadius']: 0,
  background: incoming ? theme.colors.tavrinCtaColor : theme.colors.outcomingMessage,
  color: incoming ? '#fff' : theme.colors.textMain,
  fontSize: theme.fontSize.menuItem,
  lineHeight: 1.4,
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
  '& a': { color: incoming ? 'inherit' : theme.colors.primary, textDecoration: 'underline' },
  // The usual focus ring has the same colour as a message from others.
  '& a:focus-visible': { outlineColor: 'currentColor' },
}));
