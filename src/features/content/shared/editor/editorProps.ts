import type { ReactNode, Ref } from 'react';
import type { Sender } from '../../api/contentRecords';

export interface EditorHandle {
  /** Goes back to the text of `defaultValue`. */
  reset: () => void;
  /** Puts text in the place of the selection, such as an emoji, and gives the editor the focus. */
  insertText: (text: string) => void;
}

/** Finds people by a part of their name. A failure keeps the suggestions that there are. */
export type SearchUser = (text: string) => Promise<{ records?: Sender[] }>;

interface ToolbarOption {
  name: string;
  icon: ReactNode;
  /** For a button that opens a panel: whether the panel is there. */
  isOpen?: boolean;
  onClick: () => void;
}

export interface RichTextEditorProps {
  ref?: Ref<EditorHandle>;
  id?: string;
  /** Shows while there is no text, and names the field. */
  placeholder: string;
  /** The stored HTML to begin with. A later one counts from the next `reset`. */
  defaultValue?: string;
  /** Gets the HTML to store after each change. */
  onChange?: (html: string) => void;
  /** Gets the ids of all mentioned people after each change, each once. */
  onChangeMentions?: (ids: string[]) => void;
  /** Without it nobody can be mentioned. */
  searchUser?: SearchUser;
  /** HTML that takes the place of the whole text as soon as it isn't empty. */
  copilotTextResponse?: string;
  /** Called with an empty text once the answer is in the editor. */
  setCopilotTextResponse?: (text: string) => void;
  disabled?: boolean;
  /** Offers bold, italic, underlined and lists. */
  withToolbar?: boolean;
  /** More buttons after those. */
  toolbarOptions?: ToolbarOption[];
  /** Takes the focus when it appears. */
  autofocus?: boolean;
}

/** What an editor without a text gives. */
export const EMPTY_EDITOR_HTML = '<p></p>\n';
