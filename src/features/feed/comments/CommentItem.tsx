/*
 * Shows one comment beside its sender's picture, either as a bubble to read or as an editor in its
 * place. The editing state chooses between them: a stored draft or the menu turns it on, and
 * stopEditing turns it off. The appearance and the comment's flags settle the rest: a hidden
 * comment shows nothing, a moderator sees withdrawn and deleted ones marked, and other viewers see
 * a reported one under a veil. The editor and the time are loaded on demand.
 */
import styled from '@emotion/styled';
import { memo, Suspense, useState } from 'react';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { openDraft } from '../../../core/storage/openDraft';
import { useTexts } from '../../../i18n/useTexts';
import { OnDemand } from '../../../ui/OnDemand';
import { formatName } from '../../../ui/people/formatName';
import { cutLabel } from '../../../ui/text/cutLabel';
import { BlankLine, lateText } from '../../../ui/text/lateText';
import { PersonAvatar } from '../../content/shared/PersonAvatar';
import type { PostComment } from '../api/postRecords';
import { PostAppearance } from '../card/PostAppearance';
import { ReviewNotice } from '../card/ReviewNotice';
import { CommentActionsMenu } from './CommentActionsMenu';
import { CommentText } from './CommentText';

interface CommentItemProps {
  comment: PostComment;
  postId: string;
  appearance: PostAppearance;
  /** The moderator is looking at a report on this comment. */
  isReportedOne?: boolean;
}

/** One comment. It draws again only when its own record changes. */
export const CommentItem = memo(function CommentItem({
  comment,
  postId,
  appearance,
  isReportedOne = false,
}: CommentItemProps) {
  const { t } = useTexts('feed');
  const { objectId, sender, createdDate, withdrawn, deleted, hidden } = comment;
  const memberId = useCurrentProfile()?.memberId;
  // A change that somebody has left unfinished is open again. It takes no focus, as nobody has asked for it now.
  const [editing, setEditing] = useState(() =>
    openDraft(`comment ${objectId}`, memberId).read() === undefined ? undefined : { autofocus: false },
  );
  // Back to reading. It also runs when the editor's code fails to load, so that the comment shows
  // again instead of an empty place.
  const stopEditing = () => setEditing(undefined);
  // Has to stay below the hooks: React needs the same hooks in each render, also when hidden
  // changes.
  if (hidden) return null;

  const isModeration = appearance === PostAppearance.Moderation;
  // For other viewers this stays false, even if the comment is withdrawn or deleted. With both
  // flags set, the label says withdrawn.
  const isGone = isModeration && Boolean(withdrawn || deleted);
  // The bubble is then inert, which takes clicks and focus from all that is in it, the menu
  // included. Moderators get neither the notice nor the veil.
  const isUnderReview = Boolean(comment.reported) && !isModeration;
  // With || an empty name falls back to the display name too, not just a missing one.
  const name = formatName(sender) || cutLabel(sender.displayName);
  // The object itself means that the editor is open: { autofocus: false }, from a draft, counts as
  // much as { autofocus: true }, from the menu.
  if (editing) {
    return (
      <Row>
        <PersonAvatar person={sender} size={34} />
        <OnDemand load={loadEditor} onFailure={stopEditing}>
          {({ CommentEditor }) => (
            <CommentEditor {...editing} comment={comment} postId={postId} close={stopEditing} />
          )}
        </OnDemand>
      </Row>
    );
  }
  // The time has a Suspense of its own, so while it loads a blank line stands in for it and the
  // rest of the comment stays in view.
  return (
    <Row>
      <PersonAvatar person={sender} size={34} />
      <Bubble
        inert={isUnderReview}
        isUnderReview={isUnderReview}
        isReportedOne={isReportedOne}
        isGone={isGone}
      >
        {isUnderReview && <ReviewNotice text={t('comment-under-review')} />}
        <Header>
          <Facts>
            <Name>{name}</Name>
            {isGone && <span>{withdrawn ? t('withdrawn') : t('deleted')}</span>}
            <Suspense fallback={<BlankLine />}>
              <CommentTime createdDate={createdDate} />
            </Suspense>
          </Facts>
          {!isModeration && (
            <Menu>
              <CommentActionsMenu
                comment={comment}
                postId={postId}
                startEditing={() => setEditing({ autofocus: true })}
              />
            </Menu>
          )}
        </Header>
        <CommentText comment={comment} isAlone={appearance === PostAppearance.Single} />
      </Bubble>
    </Row>
  );
});

/**
 * Made once, outside the component. Made during a render, it would be a new component type each
 * time, and React would mount it anew.
 */
const CommentTime = lateText(async () => (await import('./CommentTime')).CommentTime);
const loadEditor = () => import('./CommentEditor');

const Row = styled.div({ display: 'flex', gap: 8 });

interface BubbleLook {
  isUnderReview: boolean;
  isReportedOne: boolean;
  /** Only moderators still see it. */
  isGone: boolean;
}

/**
 * The veil is the ::after box. It fills the bubble because the bubble is positioned, and it would
 * not exist without its content, empty as that is. The three flags are for the styles; Emotion
 * doesn't pass such props on to the div.
 */
const Bubble = styled.div<BubbleLook>(({ theme, isUnderReview, isReportedOne, isGone }) => ({
  position: 'relative',
  flex: 1,
  minWidth: 0,
  padding: '8px 12px',
  border: isReportedOne ? `1px solid ${theme.colors.mark}` : undefined,
  borderRadius: theme.dimensions.borderRadComment,
  background: isGone ? theme.colors.itemBorder : theme.colors.postCommentBg,
  boxShadow: isGone ? undefined : theme.shadow.postComment,
  ...(isUnderReview && {
    '&::after': { content: '""', position: 'absolute', inset: 0, background: 'rgba(237, 241, 255, 0.5)' },
  }),
}));

const Header = styled.div({ display: 'flex', alignItems: 'center', gap: 8 });

/**
 * Wraps, so beside a long name the time moves to the next line instead of squeezing the name.
 */
const Facts = styled.div(({ theme }) => ({
  flex: 1,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: 8,
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.postComment,
}));

const Name = styled.strong(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postText,
}));

/** The font size sets the size of the menu's dots. */
const Menu = styled.span({ display: 'flex', fontSize: '1.5rem' });
