/*
 * Binds an editor view, which lives outside React, to props, toolbar and mention suggestions. Each
 * new `state` is searched for a mention that is being typed; its text drives the suggestions, and
 * the chosen person goes back into the text as a command through `run`. Keys reach the suggestions
 * by way of the view, because the focus never moves to their list. Content flows out as HTML and
 * as the ids of the people mentioned.
 */
import { useEffect, useId, useImperativeHandle, useLayoutEffect, useMemo } from 'react';
import { useIsConsole } from '../../../../core/session/AppContext';
import type { Sender } from '../../api/contentRecords';
import { EditorToolbar } from './EditorToolbar';
import { insertMention, insertText, replaceAll } from './editorCommands';
import { EditorArea, EditorField, EditorFrame, Placeholder } from './editorLayout';
import type { RichTextEditorProps } from './editorProps';
import { findMentionQuery, measureQuery } from './findMentionQuery';
import { MentionSuggestionList } from './MentionSuggestionList';
import { readPostHtml } from './readPostHtml';
import { isEmptyText, listMentionedIds } from './textContent';
import { useEditorFocus } from './useEditorFocus';
import { useEditorView } from './useEditorView';
import { useMentionSuggestions } from './useMentionSuggestions';
import { writePostHtml } from './writePostHtml';

interface MentionEditorProps extends RichTextEditorProps {
  /** What was written before the editor came; without it the text is that of `defaultValue`. */
  startHtml?: string;
  /** Takes the focus at once, from the plain field that the editor replaces. */
  takesFocus?: boolean;
}

/** The editor itself. It is large: screens use `RichTextEditor`, which brings it when somebody wants to write. */
export function MentionEditor({ ref, startHtml, ...props }: MentionEditorProps) {
  const { defaultValue, placeholder, searchUser, disabled = false } = props;
  const { copilotTextResponse, setCopilotTextResponse } = props;
  const isConsole = useIsConsole();

  // With `??`, an empty `startHtml` counts: somebody who deleted everything in the plain field
  // doesn't get `defaultValue` back.
  const { area, view, state, run, restart } = useEditorView(startHtml ?? defaultValue, {
    onContent(document) {
      props.onChange?.(writePostHtml(document));
      props.onChangeMentions?.(listMentionedIds(document));
    },
    // `suggestions` is declared further down. That works because the arrow function reads it only
    // when a key is pressed, after the render.
    onKey: (event) => suggestions.handleKey(event),
  });

  const query = useMemo(() => findMentionQuery(state), [state]);
  const suggestions = useMentionSuggestions(query?.text, searchUser, mentionUser);
  // A function declaration, so that it can be passed on above this line. It does nothing once the
  // query is gone, for there would be no typed text to replace.
  function mentionUser({ id, displayName, pictureUrl = '' }: Sender) {
    if (query) run(insertMention(query, { id, text: `@${displayName}`, url: pictureUrl }));
  }
  // Stands in for an element, as the typed "@" and name are only part of a text. The place is
  // measured when asked for, not when this object is made.
  const anchor = useMemo(
    () => ({
      contextElement: area.current ?? undefined,
      getBoundingClientRect: () => measureQuery(view.current, query),
    }),
    [area, view, query],
  );

  const listId = useId();
  // Must match the row ids of `MentionSuggestionList`, which are built from the same `listId` and
  // index: the third person has the id of the list and "-2".
  const selectedId = suggestions.users.length ? `${listId}-${suggestions.index}` : '';
  useLayoutEffect(() => {
    const attributes = {
      role: 'textbox',
      'aria-multiline': 'true',
      'aria-label': placeholder,
      'aria-activedescendant': selectedId,
    };
    // Changes the existing view instead of making a new one, which would lose the caret.
    view.current?.setProps({ editable: () => !disabled, attributes });
  }, [view, disabled, placeholder, selectedId]);

  const focusSoon = useEditorFocus(view, props);
  // Without a list of dependencies the handle is renewed after each render, so `reset` uses the
  // latest `defaultValue`. It doesn't return to `startHtml`.
  useImperativeHandle(ref, () => ({
    reset: () => restart(defaultValue),
    insertText(text) {
      run(insertText(text));
      focusSoon();
    },
  }));

  useEffect(() => {
    if (!copilotTextResponse) return;
    run(replaceAll(readPostHtml(copilotTextResponse)));
    // Empties the request once it is carried out. Otherwise the next run of this effect would put
    // the same answer over what was written since.
    setCopilotTextResponse?.('');
    // The button that asked for the text is gone, and the focus with it. On a phone, the keyboard would cover the text.
    if (isConsole && document.activeElement === document.body) view.current?.focus();
  }, [copilotTextResponse, setCopilotTextResponse, run, isConsole, view]);

  return (
    <EditorFrame id={props.id}>
      {props.withToolbar && <EditorToolbar state={state} run={run} options={props.toolbarOptions} />}
      <EditorField>
        <EditorArea ref={area} hasMentions={Boolean(searchUser)} />
        {isEmptyText(state.doc) && <Placeholder aria-hidden>{placeholder}</Placeholder>}
      </EditorField>
      <MentionSuggestionList
        id={listId}
        anchor={anchor}
        users={suggestions.users}
        selectedIndex={suggestions.index}
        onClick={mentionUser}
        onHover={suggestions.setIndex}
        onClickOutside={suggestions.close}
      />
    </EditorFrame>
  );
}
