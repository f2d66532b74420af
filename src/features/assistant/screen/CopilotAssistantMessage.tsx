/*
 * Draws one answer of the assistant in one of two shapes: a form card, while a shift is being
 * edited and the answer has a form that can be drawn, or else a bubble. The bubble holds a waiting
 * note while the answer is pending, then pictures or text; tools and suggestions may follow below
 * it. `AnswerReport` finds bubbles by their `data-answer` mark and reads out the last one.
 */
import styled from '@emotion/styled';
import { useRef } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { CopilotFormCard } from '../form/CopilotFormCard';
import { findForm } from '../form/findForm';
import { CopilotMessageBubble } from '../shared/CopilotMessageBubble';
import { CopilotMessageText } from '../shared/CopilotMessageText';
import { CopilotAvatarIcon } from '../shared/copilotIcons';
import { COPILOT_ID_PREFIX, END_MARKER } from '../shared/copilotVocabulary';
import { MarkdownText } from '../shared/MarkdownText';
import type { ChatExchangeProps } from './ChatExchange';
import { useOpening } from './copilotHooks';
import { ReplyPicture } from './ReplyPicture';
import { ReplyTools } from './ReplyTools';
import { listSuggestions, Suggestions } from './Suggestions';
import { WaitingNote } from './WaitingNote';

/** What the assistant answered, or that it is about to. */
export function CopilotAssistantMessage({ item, isFirst, isCurrent, onChangeInput }: ChatExchangeProps) {
  const { response, status } = item;
  const isConsole = useIsConsole();
  const { currentTopic: topic } = useOpening();
  const bubble = useRef<HTMLDivElement>(null);
  // Stands below the hooks, which have to run in the same order at each drawing.
  if (response.content === END_MARKER) return null;

  const isEditingShift = topic === CopilotTopic.ShiftEditAssistant;
  // Of a form that can't be drawn, at least the question shows.
  const text = response.content || response.actions.find((action) => action.form)?.form?.prompt;
  // Actions without a picture add nothing to the list.
  const images = response.actions.flatMap(({ image }) => image ?? []);
  const suggestions = isEditingShift ? [] : listSuggestions(response.actions);
  const headingId = suggestions.length ? `${COPILOT_ID_PREFIX}_ThingsToTry_heading` : undefined;
  // Undefined for a form with a field of an unknown kind; the answer then falls through to the
  // bubble, where `text` is its content or else the form's prompt.
  const form = isEditingShift ? findForm(response.actions) : undefined;
  const face = isConsole && (
    <Face>
      <CopilotAvatarIcon size={23} />
    </Face>
  );
  // The card takes the place of the whole bubble, and is disabled once a later answer has taken
  // over.
  if (form) {
    return (
      <div>
        {face}
        <CopilotFormCard topic={topic} form={form} disabled={!isCurrent} />
      </div>
    );
  }
  // Pictures replace the Markdown text, which goes to each of them as `text` instead. The tools
  // get the bubble's ref and need a title response without an error.
  return (
    <div>
      {face}
      <CopilotMessageBubble ref={bubble} data-answer isMobile={!isConsole}>
        {status === CopilotMessageStatus.Pending ? (
          <WaitingNote topic={topic} isFirst={isFirst} />
        ) : (
          <CopilotMessageText styleRevert dir="auto" id={headingId}>
            {images.map((image) => (
              <ReplyPicture key={image.imageUrl} image={image} text={text} />
            ))}
            {!images.length && <MarkdownText html text={text} />}
          </CopilotMessageText>
        )}
      </CopilotMessageBubble>
      {!isEditingShift && response.isTitleResponse && status !== CopilotMessageStatus.Error && (
        <ReplyTools topic={topic} item={item} bubble={bubble} />
      )}
      {suggestions.length > 0 && (
        <Suggestions topic={topic} item={item} entries={suggestions} onChangeInput={onChangeInput} />
      )}
    </div>
  );
}

const Face = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  width: 32,
  height: 32,
  marginBottom: 4,
  borderRadius: '50%',
  background: '#f8fafb',
}));
