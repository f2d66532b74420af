import { useLayoutEffect, useRef, useState } from 'react';
import { afterPaint } from '../../../../core/platform/afterPaint';
import { nameLoadFailure } from '../../../../core/session/appErrors';
import { i18n } from '../../../../i18n/i18n';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { escapeHtml } from '../../../../ui/html/escapeHtml';
import { SafeHtml } from '../../../../ui/html/SafeHtml';
import { removeTags } from '../../../../ui/text/stripTags';
import type { RichTextEditorProps } from './editorProps';
import { PlainEditor } from './PlainEditor';
import { useEditorCode } from './useEditorCode';

/**
 * Writes the texts that posts, comments and announcements store, with mentions of people. Its code is large and comes
 * when somebody wants to write. Until then there is a plain field, which hands over what was typed.
 */
export function RichTextEditor(props: RichTextEditorProps) {
  const { ref, id, placeholder, disabled, defaultValue = '', onChange } = props;
  const field = useRef<HTMLTextAreaElement>(null);
  const [typedText, setTypedText] = useState('');
  // Only what was there at the start counts: later, a form may hand back what is being typed.
  const [hasText] = useState(() => removeTags(defaultValue).trim() !== '');
  const [isTapped, setIsTapped] = useState(false);
  const { code, hasFailed, tryAgain } = useEditorCode(
    hasText || isTapped || Boolean(props.withToolbar || props.copilotTextResponse),
    field,
  );

  // For one moment, plain field and editor are both there: when no field has the focus, a phone puts its keyboard away.
  const [isHandedOver, setIsHandedOver] = useState(Boolean(code));
  const [startedPlain] = useState(!code && !hasText);
  useLayoutEffect(() => setIsHandedOver(Boolean(code)), [code]);

  if (!code && hasText) {
    if (!hasFailed) return <SafeHtml html={defaultValue} id={id} dir="auto" />;
    return <ErrorView message={i18n.t(nameLoadFailure())} reload={tryAgain} height="auto" />;
  }
  return (
    <>
      {!isHandedOver && (
        <PlainEditor
          ref={code ? undefined : ref}
          field={field}
          id={id}
          placeholder={placeholder}
          disabled={disabled}
          autofocus={props.autofocus}
          value={typedText}
          onValue={(text) => {
            setTypedText(text);
            onChange?.(writeLines(text));
          }}
          // The code can wait for the frame that shows the tap.
          onFocus={() => void afterPaint(() => setIsTapped(true))}
        />
      )}
      {code && (
        <code.MentionEditor
          {...props}
          // The plain field has taken the focus already: somebody who has left it since must not be called back.
          autofocus={props.autofocus && !startedPlain}
          startHtml={typedText ? writeLines(typedText) : undefined}
          takesFocus={document.activeElement === field.current}
        />
      )}
    </>
  );
}

const writeLines = (text: string) =>
  text
    .split('\n')
    .map((line) => `<p>${escapeHtml(line)}</p>\n`)
    .join('');
