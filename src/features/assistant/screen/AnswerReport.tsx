import { type RefObject, useEffect, useState } from 'react';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { useIsAnswering } from './copilotHooks';

/** A long answer is drawn in steps, and a little later than it comes. */
const DRAWN_AFTER_MS = 500;

/** By then, screen readers have taken the answer up. If it stayed, people who read on would find it twice. */
const HEARD_AFTER_MS = 3000;

/**
 * Reads each answer to those who listen once it is whole: word by word, as it comes, they could follow nothing.
 * Each bubble of the assistant carries `data-answer`.
 */
export function AnswerReport({ list }: { list: RefObject<HTMLElement | null> }) {
  const isAnswering = useIsAnswering();
  const [hasWaited, setHasWaited] = useState(false);
  const [answer, setAnswer] = useState('');
  if (isAnswering && !hasWaited) setHasWaited(true);
  useEffect(() => {
    if (isAnswering || !hasWaited) return undefined;
    const say = () => {
      const bubbles = list.current?.querySelectorAll<HTMLElement>('[data-answer]') ?? [];
      // biome-ignore lint/performance/useDomNodeTextContent: words of two lines would run into each other.
      setAnswer([...bubbles].at(-1)?.innerText ?? '');
    };
    const timers = [setTimeout(say, DRAWN_AFTER_MS), setTimeout(() => setAnswer(''), HEARD_AFTER_MS)];
    return () => timers.forEach(clearTimeout);
  }, [isAnswering, hasWaited, list]);
  return (
    <HiddenText role="status">
      {/* A name and no text: a search in the page, or a copy of it, would have the answer twice. */}
      {answer && <span role="img" aria-label={answer} />}
    </HiddenText>
  );
}
