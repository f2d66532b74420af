import styled from '@emotion/styled';
import { useEffect, useRef, useState } from 'react';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useIsPainted } from '../../../core/platform/useIsPainted';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { OnDemand } from '../../../ui/OnDemand';
import type { Person } from '../../../ui/people/avatarPicture';
import { PersonAvatar } from '../../content/shared/PersonAvatar';
import { setCommentCreating } from '../state/commentsSlice';
import { CommentField } from './CommentField';
import { useCommentAutofocus } from './useCommentAutofocus';

interface NewCommentBoxProps {
  postId: string;
  /** Shows the post alone, where there is room to write. */
  onOpen?: () => void;
  /** Somebody has tapped the field in the list to write here. */
  isWanted: boolean;
}

export function NewCommentBox({ postId, onOpen, isWanted }: NewCommentBoxProps) {
  const profile = useCurrentProfile() as Person | undefined;
  const dispatch = useStoreDispatch();
  function openToWrite() {
    holdKeyboard('text');
    dispatch(setCommentCreating(true));
    onOpen?.();
  }

  // Only who wants to write is led to the field: everybody else begins to read at the top of the post.
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!isWanted) return undefined;
    box.current?.scrollIntoView({ block: 'center' });
    return () => void dispatch(setCommentCreating(false));
  }, [isWanted, dispatch]);

  return (
    <Row ref={box}>
      <PersonAvatar person={profile} size={34} />
      {onOpen ? <FieldButton onClick={openToWrite} /> : <NewComment postId={postId} isWanted={isWanted} />}
      <OnDemand load={loadInput} isOpen={false}>
        {({ NewCommentInput }) => <NewCommentInput postId={postId} autofocus={false} />}
      </OnDemand>
    </Row>
  );
}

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
  const [taps, setTaps] = useState(0);
  function write() {
    holdKeyboard('text');
    setTaps(taps + 1);
  }
  const button = <FieldButton onClick={write} />;
  // Somebody who only reads sees the post first: the editor takes a slow phone as long to draw as all the rest.
  const isPainted = useIsPainted(isWanted);
  if (!isPainted && !taps) return button;
  const autofocus = takesFocus || isWanted || taps > 0;
  return (
    <OnDemand key={taps} load={loadInput} fallback={button}>
      {({ NewCommentInput }) => <NewCommentInput postId={postId} autofocus={autofocus} />}
    </OnDemand>
  );
}

const loadInput = () => import('./NewCommentInput');

const Row = styled.div({ display: 'flex', alignItems: 'flex-start', gap: 8 });
