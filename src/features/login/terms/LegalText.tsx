import styled from '@emotion/styled';
import { type MouseEvent, useEffect, useEffectEvent, useRef } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { followLegalLink } from './followLegalLink';

interface LegalTextProps {
  title: string;
  html: string;
  /** Called when the end has come into view. */
  onRead: () => void;
}

export function LegalText({ title, html, onRead }: LegalTextProps) {
  const isConsole = useIsConsole();
  const box = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const markRead = useEffectEvent(onRead);

  // A short text is at its end from the start, so scrolling alone would not tell.
  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && markRead(), {
      root: box.current,
      rootMargin: '10px',
    });
    if (end.current) observer.observe(end.current);
    return () => observer.disconnect();
  }, []);

  const followLink = (event: MouseEvent<HTMLElement>) => {
    const link = (event.target as Element).closest('a');
    if (link && followLegalLink(link, event.currentTarget, isConsole)) event.preventDefault();
  };
  return (
    <Box ref={box} role="region" aria-label={title} tabIndex={0} data-testid="tos-text">
      <SafeHtml dir="auto" html={html} profile="document" onClick={followLink} />
      <div ref={end} />
    </Box>
  );
}

const Box = styled.div(({ theme }) => ({
  ...theme.niceScroll,
  // The page is as high as the screen: what is left of it is for the text.
  flex: '1 1 0',
  minHeight: 200,
  overflowY: 'auto',
  padding: '0 16px',
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 4,
  background: '#fff',
  color: theme.colors.title,
  fontSize: '0.75rem',
  lineHeight: 1.67,
  overflowWrap: 'anywhere',
  h1: { fontSize: '1rem' },
  h2: { fontSize: '0.875rem' },
}));
