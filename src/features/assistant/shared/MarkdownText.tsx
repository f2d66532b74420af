import { memo, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { CopilotCodeCopyButton } from './CopilotCodeCopyButton';
import { COPY_SLOT_CLASS, createReplyRenderer } from './createReplyRenderer';
import { isList, splitMarkdown } from './splitMarkdown';

interface MarkdownTextProps {
  text?: string | null;
  /** Takes the HTML in the text as HTML. */
  html?: boolean;
}

const renderers = { plain: createReplyRenderer(false), html: createReplyRenderer(true) };

/** Markdown that may still be growing: what is finished isn't drawn again. */
export function MarkdownText({ text, html = false }: MarkdownTextProps) {
  return splitMarkdown(text ?? '').map((piece, index, pieces) => (
    <Piece
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is a place in the text.
      key={index}
      text={piece}
      html={html}
      isContinued={isList(piece) && isList(pieces[index + 1])}
    />
  ));
}

interface PieceProps {
  text: string;
  html: boolean;
  /** Its list goes on in the next piece. */
  isContinued: boolean;
}

const Piece = memo(function Piece({ text, html, isContinued }: PieceProps) {
  const content = useMemo(() => renderers[html ? 'html' : 'plain'].render(text), [text, html]);
  const element = useRef<HTMLDivElement>(null);
  const [copySlots, setCopySlots] = useState<Element[]>([]);
  useLayoutEffect(() => {
    if (content.includes(COPY_SLOT_CLASS))
      setCopySlots([...(element.current?.getElementsByClassName(COPY_SLOT_CLASS) ?? [])]);
  }, [content]);
  return (
    <div ref={element} data-continued={isContinued || undefined}>
      <SafeHtml html={content} profile="answer" />
      {copySlots.map((slot) =>
        createPortal(<CopilotCodeCopyButton text={slot.previousElementSibling?.textContent ?? ''} />, slot),
      )}
    </div>
  );
});
