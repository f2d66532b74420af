import { memo, useDeferredValue, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useCountUp } from '../../../core/platform/useCountUp';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { CopilotCodeCopyButton } from './CopilotCodeCopyButton';
import { COPY_SLOT_CLASS, createReplyRenderer } from './createReplyRenderer';
import { renderBlocks } from './renderBlocks';

interface MarkdownTextProps {
  text?: string | null;
  /** Takes the HTML in the text as HTML. */
  html?: boolean;
}

const renderers = { plain: createReplyRenderer(false), html: createReplyRenderer(true) };

/** Markdown that may still be growing: what is finished isn't drawn again. */
export function MarkdownText({ text, html = false }: MarkdownTextProps) {
  // A long answer may come in one piece: taps and letters that are typed meanwhile go first. A short one needn't wait.
  const whole = text ?? '';
  const shown = useDeferredValue(whole, whole.length > LONG ? '' : whole);
  const blocks = useMemo(() => renderBlocks(renderers[html ? 'html' : 'plain'], shown), [shown, html]);
  const drawnCount = useCountUp(blocks.length, STEP);
  return blocks.slice(0, drawnCount).map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a block is a place in the text.
    <Block key={index} html={block} />
  ));
}

/** In letters. */
const LONG = 2000;

/** A slow phone draws so many blocks without a noticeable pause. */
const STEP = 20;

const Block = memo(function Block({ html }: { html: string }) {
  const element = useRef<HTMLDivElement>(null);
  const [copySlots, setCopySlots] = useState<Element[]>([]);
  useLayoutEffect(() => {
    if (html.includes(COPY_SLOT_CLASS))
      setCopySlots([...(element.current?.getElementsByClassName(COPY_SLOT_CLASS) ?? [])]);
  }, [html]);
  return (
    <div ref={element}>
      <SafeHtml html={html} profile="answer" />
      {copySlots.map((slot) =>
        createPortal(<CopilotCodeCopyButton text={slot.previousElementSibling?.textContent ?? ''} />, slot),
      )}
    </div>
  );
});
