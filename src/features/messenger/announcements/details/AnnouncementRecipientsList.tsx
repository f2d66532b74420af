/*
 * Draws the recipients gathered so far and asks for more when the end of the rows comes near. The
 * hook owns the page number and the joined records; this component turns its flags into what
 * stands at the end: a marker that can ask for the next page, a loader, or an error with a retry.
 * The rows themselves are drawn in all of these cases, so a later page that loads or fails doesn't
 * take away the earlier ones.
 */
import styled from '@emotion/styled';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { ListItems } from '../../../../ui/feedback/ListItems';
import { Loader } from '../../../../ui/feedback/Loader';
import { EndOfList } from '../../../../ui/layout/EndOfList';
import { formatName } from '../../../../ui/people/formatName';
import { InitialsAvatar } from '../../../../ui/people/InitialsAvatar';
import type { AnnouncementRecipient, ReactionType } from '../announcementCalls';
import { AcknowledgeBadge, LikeBadge } from './ReactionBadges';
import { useAnnouncementRecipients } from './useAnnouncementRecipients';

interface AnnouncementRecipientsListProps {
  id: string;
  /** Without a type, the list shows everybody who got the announcement. */
  reactionType?: ReactionType;
}

export function AnnouncementRecipientsList({ id, reactionType }: AnnouncementRecipientsListProps) {
  const { recipients, hasNextPage, loadMore, isLoading, hasFailed, reload } = useAnnouncementRecipients(
    id,
    reactionType,
  );
  // The end marker is there only when nothing loads and nothing has failed. During a load it could
  // raise the page number too early, and after a failure it would move on past the failed page,
  // which `reload` is there to fetch. Its key changes with the length of the list, so after a page
  // of new rows it starts afresh.
  return (
    <Scroll>
      <Rows>
        <ListItems items={recipients} keyOf={({ recipient }) => recipient.id}>
          {(item) => <RecipientRow {...item} />}
        </ListItems>
        {hasNextPage && !isLoading && !hasFailed && <EndOfList key={recipients.length} onNear={loadMore} />}
      </Rows>
      {isLoading && <Loader blocking={false} />}
      {!isLoading && hasFailed && <ErrorView reload={reload} height={200} />}
    </Scroll>
  );
}

/**
 * The two flags are independent, so the corner can hold no badge, one or both. The like goes first
 * because the other badge tucks itself under the one before it. `bdi` keeps a right-to-left name
 * from reordering the text around it.
 */
function RecipientRow({ recipient, liked, acknowledged }: AnnouncementRecipient) {
  return (
    <Row>
      <Portrait>
        <InitialsAvatar size="xs" src={recipient} aria-hidden />
        <Corner>
          {liked && <LikeBadge />}
          {acknowledged && <AcknowledgeBadge />}
        </Corner>
      </Portrait>
      <div>
        <bdi>{formatName(recipient)}</bdi>
        <Role>{recipient.role}</Role>
      </div>
    </Row>
  );
}

/**
 * `minHeight: 0` lets this flex child become lower than its rows. Without it the rows would push
 * past the fixed height of the popup instead of scrolling.
 */
const Scroll = styled.div({ flex: 1, minHeight: 0, overflowY: 'auto' });

const Rows = styled.div({ position: 'relative' });

const Row = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 24,
  padding: '8px 16px',
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.menuItem,
}));

const Portrait = styled.div({ position: 'relative' });

const Corner = styled.div({ position: 'absolute', bottom: -4, insetInlineStart: 22, display: 'flex' });

const Role = styled.div(({ theme }) => ({
  color: theme.colors.historyRecordDescription,
  fontSize: theme.fontSize.postComment,
}));
