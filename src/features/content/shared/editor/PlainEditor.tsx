/*
 * A plain text area that grows with its text and offers the same `reset` and `insertText` as the
 * full editor. The parent owns both the text and the reference to the field, and while an input
 * method is composing, the field carries `data-composing`.
 */
import styled from '@emotion/styled';
import { type RefObject, useEffect, useImperativeHandle } from 'react';
import type { RichTextEditorProps } from './editorProps';

interface PlainEditorProps extends Pick<RichTextEditorProps, 'ref' | 'id' | 'placeholder' | 'disabled'> {
  field: RefObject<HTMLTextAreaElement | null>;
  value: string;
  onValue: (text: string) => void;
  onFocus: () => void;
  autofocus?: boolean;
}

/** Takes text without any code of the editor, so that nobody waits for that before they write. */
export function PlainEditor({
  ref,
  field,
  placeholder,
  value,
  onValue,
  autofocus,
  ...props
}: PlainEditorProps) {
  // The focus must not scroll what surrounds the field.
  useEffect(() => {
    if (autofocus) field.current?.focus({ preventScroll: true });
  }, [field, autofocus]);

  // `reset` empties the field; it knows no default text.
  useImperativeHandle(ref, () => ({
    reset: () => onValue(''),
    insertText(text) {
      const { current } = field;
      if (!current) return;
      // Replaces the selection, or inserts at the caret, and "end" puts the caret behind the new
      // text.
      current.setRangeText(text, current.selectionStart, current.selectionEnd, 'end');
      // A change by script fires no input event, so `onChange` stays silent and the parent must be
      // told here.
      onValue(current.value);
      current.focus();
    },
  }));
  return (
    <Area
      {...props}
      ref={field}
      rows={1}
      aria-label={placeholder}
      placeholder={placeholder}
      value={value}
      onChange={(event) => onValue(event.target.value)}
      onCompositionStart={({ currentTarget }) => currentTarget.toggleAttribute('data-composing', true)}
      onCompositionEnd={({ currentTarget }) => currentTarget.toggleAttribute('data-composing', false)}
    />
  );
}

/**
 * Starts with one row, grows by `fieldSizing` and scrolls from half the height of the window.
 */
const Area = styled.textarea(({ theme }) => ({
  display: 'block',
  width: '100%',
  maxHeight: '50vh',
  padding: 0,
  border: 0,
  '&, &:focus-visible': { outline: 'none' },
  background: 'transparent',
  color: 'inherit',
  font: 'inherit',
  resize: 'none',
  fieldSizing: 'content',
  '&::placeholder': { color: theme.colors.historyRecordDescription, opacity: 1 },
}));
