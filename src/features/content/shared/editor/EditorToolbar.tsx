/*
 * Draws the formatting buttons of the editor and shows which of them apply at the selection. It
 * keeps no state: `state` tells what is on, and a click hands a command to `run`, whose new state
 * comes back as a prop. Buttons of the caller follow the built-in ones in the same row and take
 * the same shape.
 */
import styled from '@emotion/styled';
import type { Command, EditorState } from '@tiptap/pm/state';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { touchArea } from '../../../../ui/theme/touchArea';
import { hasStyle, isInList, toggleList, toggleStyle } from './editorCommands';
import { BoldIcon, BulletedListIcon, ItalicIcon, NumberedListIcon, UnderlineIcon } from './editorIcons';
import type { RichTextEditorProps } from './editorProps';

interface EditorToolbarProps {
  state: EditorState;
  run: (command: Command) => void;
  options?: RichTextEditorProps['toolbarOptions'];
}

export function EditorToolbar({ state, run, options = [] }: EditorToolbarProps) {
  const { t } = useTexts('feed');
  // `as const` keeps each tag a literal type such as 'strong' instead of any string, for the
  // commands that take it.
  const styles = [
    { tag: 'strong', name: t('editor.bold'), icon: <BoldIcon /> },
    { tag: 'em', name: t('editor.italic'), icon: <ItalicIcon /> },
    { tag: 'ins', name: t('editor.underline'), icon: <UnderlineIcon /> },
  ] as const;
  const lists = [
    { tag: 'ul', name: t('editor.bulleted-list'), icon: <BulletedListIcon /> },
    { tag: 'ol', name: t('editor.numbered-list'), icon: <NumberedListIcon /> },
  ] as const;
  // Takes `tag` out and adds `isOn` and `onClick`, so that styles, lists and the caller's options
  // can be drawn by one loop. The names serve as keys there and must differ.
  const buttons = [
    ...styles.map(({ tag, ...button }) => ({
      ...button,
      isOn: hasStyle(state, tag),
      onClick: () => run(toggleStyle(tag)),
    })),
    ...lists.map(({ tag, ...button }) => ({
      ...button,
      isOn: isInList(state, tag),
      onClick: () => run(toggleList(tag)),
    })),
  ];
  return (
    <Bar role="toolbar">
      {[...buttons, ...options].map(({ name, icon, onClick, ...state }) => (
        <Tool
          key={name}
          aria-label={name}
          {...describeState(state)}
          // The text keeps the focus, and the phone its keyboard.
          onMouseDown={(event) => event.preventDefault()}
          onClick={onClick}
        >
          {icon}
        </Tool>
      ))}
    </Bar>
  );
}

/**
 * Tells a switch from a button that opens a dialog by whether `isOpen` is given at all. With
 * `false` it still is a dialog button, now closed; `{ isOn: true }` gives a pressed switch.
 */
function describeState({ isOn, isOpen }: { isOn?: boolean; isOpen?: boolean }) {
  return isOpen === undefined
    ? { 'aria-pressed': isOn }
    : ({ 'aria-haspopup': 'dialog', 'aria-expanded': isOpen } as const);
}

/**
 * Stays in sight while a long text scrolls beneath it, which is why it needs a background and a
 * `zIndex`.
 */
const Bar = styled.div(({ theme }) => ({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  display: 'flex',
  flexWrap: 'wrap',
  gap: 8,
  padding: 4,
  background: theme.colors.bgMain,
}));

/**
 * The colour follows `aria-pressed`, so what is seen can't differ from what screen readers are
 * told.
 */
const Tool = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  width: 36,
  height: 34,
  borderRadius: 4,
  background: '#fff',
  color: '#8697A8',
  '&[aria-pressed="true"], &:hover, &:focus': { color: '#2C405A' },
}));
