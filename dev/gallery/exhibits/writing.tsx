/*
 * Shows the rich text editor with a toolbar and user search, bare, and with stored content. The
 * first one prints the HTML it reports beneath itself.
 */
import { useState } from 'react';
import type { SearchUser } from '../../../src/features/content/shared/editor/editorProps';
import { RichTextEditor } from '../../../src/features/content/shared/editor/RichTextEditor';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';
import { describeUser, people } from '../../records/people';

/**
 * People are described first because the filter needs `displayName`. Case is ignored on both
 * sides, and an empty search finds everybody.
 */
const findUser: SearchUser = async (text) => ({
  records: people
    .map(describeUser)
    .filter(({ displayName }) => displayName.toLowerCase().includes(text.toLowerCase())),
});

function WithStoredHtml() {
  // React escapes the string in the `pre`, so the tags appear as text and aren't rendered.
  const [html, setHtml] = useState('');
  return (
    <>
      <RichTextEditor
        placeholder="Write something..."
        withToolbar
        toolbarOptions={[{ name: 'Look for a word', icon: <SearchIcon />, onClick: () => {} }]}
        searchUser={findUser}
        onChange={setHtml}
      />
      <pre style={{ whiteSpace: 'pre-wrap' }}>{html}</pre>
    </>
  );
}

export const exhibits = {
  RichTextEditor: () => (
    <>
      <WithStoredHtml />
      <RichTextEditor placeholder="Add a comment..." />
      <RichTextEditor
        placeholder="Change the text"
        defaultValue="<p><strong>Stored</strong> text</p><ul><li>one</li><li>two</li></ul><ol><li>first</li><li>second</li></ol><p>The end</p>"
      />
    </>
  ),
};
