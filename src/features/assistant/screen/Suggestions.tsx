/*
 * Turns the button groups in an answer's cards into buttons and carries out the action of the one
 * pressed. Depending on its type, that asks the assistant, adds a question together with its ready
 * answer, or puts a text into the input. The exported function makes the list, which comes back in
 * as `entries`.
 */
import styled from '@emotion/styled';
import { useStoreDispatch } from '../../../core/store/hooks';
import { CopilotCardBodyType } from '../../../core/vocabulary/CopilotCardBodyType';
import { CopilotReplyActionType } from '../../../core/vocabulary/CopilotReplyActionType';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { ThemedButton } from '../../../ui/buttons/ThemedButton';
import { addAnsweredQuestion, askAssistant } from '../api/askAssistant';
import type { CopilotReplyAction } from '../api/copilotRecords';
import { COPILOT_ID_PREFIX } from '../shared/copilotVocabulary';
import type { CopilotHistoryItem } from '../state/chatCopilotState';
import { useIsAnswering } from './copilotHooks';

interface SuggestionsProps {
  topic: CopilotTopic;
  item: CopilotHistoryItem;
  entries: ReturnType<typeof listSuggestions>;
  onChangeInput: (text: string) => void;
}

/**
 * Joins the groups into one list and keeps their order. An entry lacking a text or an action is
 * dropped, so `[{}]` gives no button. The actions themselves must not be null, because the
 * callback takes them apart at once.
 */
export const listSuggestions = (actions: CopilotReplyAction[]) =>
  actions.flatMap(({ card }) =>
    card?.body?.type === CopilotCardBodyType.ButtonGroup
      ? (card.body.buttonGroup ?? []).filter(({ text, action }) => text && action)
      : [],
  );

/** What somebody might say to an answer, as buttons. They go once one of them has been pressed. */
export function Suggestions({ topic, item, entries, onChangeInput }: SuggestionsProps) {
  const { response, fieldName } = item;
  const dispatch = useStoreDispatch();
  const isAnswering = useIsAnswering();
  const { id: responseId, isTitleResponse } = response;
  // Names the answer under which the button stands. The two branches that add to the conversation
  // pass it on; filling the input doesn't.
  const responseWithActions = { responseId, isTitleResponse, actionTypes: [CopilotReplyActionType.Card] };
  // An action of any other type does nothing.
  function choose(text: string, { type, prompt, response: answer = '', input = '' }: CopilotReplyAction) {
    if (type === CopilotReplyActionType.Prompt) {
      // The order counts: `prompt` may override `fieldName` and `visibleContent`, but not
      // `responseWithActions`. A missing prompt spreads to nothing.
      dispatch(askAssistant(topic, { fieldName, visibleContent: text, ...prompt, responseWithActions }));
    } else if (type === CopilotReplyActionType.Response) {
      dispatch(
        addAnsweredQuestion(topic, { fieldName, content: text, response: answer, responseWithActions }),
      );
    } else if (type === CopilotReplyActionType.Input) {
      onChangeInput(input);
    }
  }
  return (
    <Column>
      {entries.map(({ text, action }, index) => (
        <SuggestionButton
          // biome-ignore lint/suspicious/noArrayIndexKey: two may say the same.
          key={index}
          id={`${COPILOT_ID_PREFIX}_ThingsToTry_btn${index + 1}`}
          type="button"
          dir="auto"
          outlined
          label={text}
          disabled={isAnswering}
          onClick={() => choose(text, action)}
        />
      ))}
    </Column>
  );
}

const Column = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'flex-end',
  gap: 8,
  marginInlineStart: 20,
  marginBottom: 10,
});

/**
 * Long texts wrap and the button grows from 44 pixels. A start margin between neighbours would
 * push all but the first out of line in a column.
 */
const SuggestionButton = styled(ThemedButton)({
  width: '70%',
  height: 'auto',
  minHeight: 44,
  whiteSpace: 'normal',
  '& + button': { marginInlineStart: 0 },
});
