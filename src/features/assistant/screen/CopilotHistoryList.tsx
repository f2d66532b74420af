/*
 * Renders the conversation of a topic in a scrolling area, below whatever the parent puts there,
 * and closes the chat when its last answer becomes the end marker. The whole history decides which
 * item is first, current or last, while only the part chosen by the paging hook is rendered. The
 * refs to the area and the list are shared by the hooks that deal with scrolling and by the answer
 * report.
 */
import styled from '@emotion/styled';
import { type ReactNode, useEffect, useRef } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { EndOfList } from '../../../ui/layout/EndOfList';
import { ButtonColumn, CardButton } from '../form/CardButton';
import { END_MARKER } from '../shared/copilotVocabulary';
import { findCurrent } from '../state/chatCopilotState';
import { AnswerReport } from './AnswerReport';
import { ChatExchange } from './ChatExchange';
import { useCopilotHistory } from './copilotHooks';
import { restartTopic } from './openTopic';
import { useFollowLatest } from './useFollowLatest';
import { useLatestFirst } from './useLatestFirst';

const { Error: Failed } = CopilotMessageStatus;

interface CopilotHistoryListProps {
  onChangeInput: (text: string) => void;
  onClose: () => void;
  /** Stands above the conversation. */
  children: ReactNode;
}

/** The conversation, in an area that scrolls. */
export function CopilotHistoryList({ onChangeInput, onClose, children }: CopilotHistoryListProps) {
  const { t } = useTexts('global');
  const dispatch = useStoreDispatch();
  const history = useCopilotHistory();
  // Undefined for an empty history, which then counts neither as ended nor as failed.
  const last = history.at(-1);
  // Looked up in the whole history, as is the first item below: `shown` may be only a part, and
  // its first entry need not begin the conversation.
  const current = findCurrent(history);
  const { area, list } = useFollowLatest(history.length);
  const { shown, showEarlier } = useLatestFirst(history, area, list);
  // The assistant's first words have failed. Some topics have no input to ask again, so a button does.
  const hasNotBegun = history.length === 1 && last?.status === Failed && !last.request.visible;

  // Only an end that comes now closes the chat: a conversation that had ended before can be opened again.
  const isEnded = last?.response.content === END_MARKER;
  const wasEnded = useRef(isEnded);
  // The ref is updated after the check, so it holds the value of the run before. When only
  // `onClose` has changed, both values are the same and nothing closes a second time.
  useEffect(() => {
    if (isEnded && !wasEnded.current) onClose();
    wasEnded.current = isEnded;
  }, [isEnded, onClose]);

  return (
    <Area ref={area}>
      {children}
      {showEarlier && <EndOfList atStart onNear={showEarlier} />}
      <List ref={list}>
        <ListItems items={shown} keyOf={({ id }) => id}>
          {(item) => (
            <ChatExchange
              item={item}
              isCurrent={item === current}
              isFirst={item === history[0]}
              onChangeInput={onChangeInput}
            />
          )}
        </ListItems>
      </List>
      <AnswerReport list={list} />
      {hasNotBegun && (
        <ButtonColumn>
          <CardButton
            button={{ name: 'refresh', label: t('refresh.refresh') }}
            press={() => dispatch(restartTopic())}
          />
        </ButtonColumn>
      )}
    </Area>
  );
}

const Area = styled.div({ position: 'relative', flex: 1, overflowY: 'auto', padding: 18 });

const List = styled.div({ display: 'flex', flexDirection: 'column', gap: 8 });
