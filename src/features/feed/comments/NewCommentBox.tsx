import styled from '@emotion/styled';
import { useEffect, useRef, useState } from 'react';
import { afterPaint } from '../../../core/platform/afterPaint';
import { useNextPart } from '../../../core/platform/useNextPart';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { type StoreDispatch, useStoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { OnDemand } from '../../../ui/OnDemand';
import type { Person } from '../../../ui/people/avatarPicture';
import { PersonAvatar } from '../../content/shared/PersonAvatar';
import { selectComments, setCommentCreating } from '../state/commentsSlice';
import { FeedView, selectFeed } from '../state/feedSlice';
import { CommentField } from './CommentField';
import { useCommentAutofocus } from './useCommentAutofocus';

interface NewCommentBoxProps {
  postId: string;
  /** Shows the post alone, where there is room to write. */
  onOpen?: () => void;
}

export function NewCommentBox({ postId, onOpen }: NewCommentBoxProps) {
  const profile = useCurrentProfile() as Person | undefined;
  const dispatch = useStoreDispatch();
  useNextPart(loadInput);
  function openToWrite() {
    dispatch(setCommentCreating(true));
    onOpen?.();
  }

  // Who has tapped the field in the list wants to see it here. Everybody else begins with the post.
  const box = useRef<HTMLDivElement>(null);
  const [isWanted] = useState(() => !onOpen && dispatch(isWritingInPost));
  useEffect(() => {
    if (!isWanted) return undefined;
    box.current?.scrollIntoView({ block: 'center' });
    return () => void dispatch(setCommentCreating(false));
  }, [isWanted, dispatch]);

  return (
    <Row ref={box}>
      <PersonAvatar person={profile} size={34} />
      {onOpen ? <FieldButton onClick={openToWrite} /> : <NewComment postId={postId} isWanted={isWanted} />}
    </Row>
  );
}

const isWritingInPost = (_dispatch: StoreDispatch, getState: () => RootState) =>
  selectComments(getState()).isCreating && selectFeed(getState()).view === FeedView.Post;

/** Looks like the field that a tap on it leads to. */
function FieldButton({ onClick }: { onClick: () => void }) {
  const { t } = useTexts('feed');
  return (
    <CommentField as={PlainButton} onClick={onClick}>
      {t('add-comment')}
    </CommentField>
  );
}

function NewComment({ postId, isWanted }: { postId: string; isWanted: boolean }) {
  const takesFocus = useCommentAutofocus(postId);
  const [attempt, setAttempt] = useState(isWanted ? 1 : 0);
  const button = <FieldButton onClick={() => setAttempt((attempt || 1) + 1)} />;
  // Whoever has opened a post to read it sees that first: the editor takes a slow phone as long as all the rest.
  useEffect(() => afterPaint(() => setAttempt((current) => current || 1)), []);
  if (!attempt) return button;
  return (
    <OnDemand key={attempt} load={loadInput} fallback={button}>
      {({ NewCommentInput }) => <NewCommentInput postId={postId} autofocus={takesFocus || attempt > 1} />}
    </OnDemand>
  );
}

const loadInput = () => import('./NewCommentInput');

const Row = styled.div({ display: 'flex', alignItems: 'flex-start', gap: 8 });
