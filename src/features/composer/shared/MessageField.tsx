/*
 * Binds the rich text editor to the `message` field of the composer's form, which it finds through
 * the form's context. Edits flow from the editor into the form, and the form gives back only the
 * starting text and the error. An emoji takes another path: it is put into the editor through its
 * handle. The emoji picker is loaded when somebody first asks for it.
 */
import styled from '@emotion/styled';
import { useRef, useState } from 'react';
import { useController } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { EmojiIcon } from '../../../ui/icons/EmojiIcon';
import { OnDemand } from '../../../ui/OnDemand';
import type { EditorHandle, RichTextEditorProps } from '../../content/shared/editor/editorProps';
import { RichTextEditor } from '../../content/shared/editor/RichTextEditor';
import { preloadEditor } from '../../content/shared/editor/useEditorCode';
import type { ComposerFields } from './composerFields';
import { findMessageProblem } from './findMessageProblem';

// Runs once, when this module is loaded, and so before a field is rendered.
preloadEditor();

/**
 * The omitted props are those that the field sets itself, so a caller can't replace its link to
 * the form.
 */
interface MessageFieldProps
  extends Omit<
    RichTextEditorProps,
    'ref' | 'placeholder' | 'defaultValue' | 'onChange' | 'withToolbar' | 'toolbarOptions'
  > {
  /** Says what else is wrong with a text that is there and not too long. */
  validate?: (html: string) => string | undefined;
}

/** The text of the composer, with styles, lists and emojis. */
export function MessageField({ validate, ...props }: MessageFieldProps) {
  const { t } = useTexts(['feed', 'messenger']);
  const { field, fieldState } = useController<ComposerFields, 'message'>({
    name: 'message',
    rules: {
      // The shared checks come first, so `validate` sees only a text that has passed them. An
      // empty message gives "required", even if the caller would object to something else.
      // Undefined means that the text is fine.
      validate(html) {
        const problem = findMessageProblem(html);
        if (problem) return problem === 'required' ? t('required') : t('message-too-long');
        return validate?.(html);
      },
    },
  });
  // `field.value` changes with each edit, but state keeps its first value, so the editor's
  // `defaultValue` stays the same while people write. A message that is set in the form later
  // doesn't reach the editor by this path.
  const [startHtml] = useState(field.value);
  const editor = useRef<EditorHandle>(null);
  // The popover takes its place from the whole frame, and not from the emoji button.
  const frame = useRef<HTMLDivElement>(null);
  const [isChoosingEmoji, setIsChoosingEmoji] = useState(false);
  const emojiButton = {
    name: t('messenger:add-emoji'),
    icon: <EmojiIcon size={20} />,
    isOpen: isChoosingEmoji,
    onClick: () => setIsChoosingEmoji(true),
  };
  return (
    <div>
      <Frame ref={frame} data-invalid={fieldState.invalid}>
        <RichTextEditor
          {...props}
          ref={editor}
          placeholder={t('your-message')}
          defaultValue={startHtml}
          onChange={field.onChange}
          withToolbar
          toolbarOptions={[emojiButton]}
        />
      </Frame>
      <FormErrorText error={fieldState.error} />
      {isChoosingEmoji && (
        <OnDemand load={loadPicker} onFailure={() => setIsChoosingEmoji(false)}>
          {({ EmojiPopover }) => (
            <EmojiPopover
              findButton={() => frame.current}
              side="bottom"
              onChoose={(emoji) => {
                // The picker closes with the first choice, so each emoji needs another tap on the
                // button.
                setIsChoosingEmoji(false);
                editor.current?.insertText(emoji);
              }}
              close={() => setIsChoosingEmoji(false)}
            />
          )}
        </OnDemand>
      )}
    </div>
  );
}

/**
 * It stands outside the component, so `OnDemand` gets the same function on each render.
 */
const loadPicker = () => import('../../../ui/menus/EmojiPopover');

const Frame = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  minHeight: '10rem',
  paddingBlock: '4px 12px',
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.inputBg,
  color: theme.colors.darkTitle,
  // With smaller letters, some phones zoom in on a field that gets the focus.
  fontSize: '1rem',
  // A tap below the last line is meant for the text, too.
  '& > *': { flex: 1, paddingInline: 12 },
  '& [role=toolbar]': { marginInline: -12 },
  // Until the toolbar is there, its place is kept.
  '& > textarea': { marginTop: 42, paddingInline: 12 },
  '&:focus-within': {
    borderColor: theme.colors.primary,
    '& :is(textarea, [contenteditable])': { outline: 'none' },
  },
  '&[data-invalid=true]': { borderColor: theme.colors.errorColor },
}));
