/*
 * Builds the menu of what the viewer may do with one comment: delete, edit or report it. The
 * session, the viewer's profile and the messaging preferences decide on the entries. Deleting is
 * sent from here, editing is left to the parent through startEditing, and reporting goes to
 * useReport.
 */
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { DeleteIcon, EditIcon, ReportIcon } from '../../../ui/icons/actionIcons';
import { ActionsMenu, type MenuAction } from '../../../ui/menus/ActionsMenu';
import { showDone } from '../actions/showDone';
import { useReadOnlyViewer } from '../actions/useReadOnlyViewer';
import { useReport } from '../actions/useReport';
import type { PostComment } from '../api/postRecords';
import { sendPostCall } from '../api/sendPostCall';

interface CommentActionsMenuProps {
  comment: PostComment;
  postId: string;
  startEditing: () => void;
}

export function CommentActionsMenu({ comment, postId, startEditing }: CommentActionsMenuProps) {
  const { t } = useTexts('feed');
  const { hasPermission } = useAppContext();
  const { isModerationEnabled } = useMessagingPreferences();
  const isReadOnly = useReadOnlyViewer();
  const dispatch = useStoreDispatch();
  const report = useReport();
  const { objectId: id, sender } = comment;
  // Without a profile this compares undefined with the sender's id, so the comment counts as
  // somebody else's.
  const isOwn = useCurrentProfile()?.memberId === sender.id;

  const remove = useAttempt(async () => {
    const args = { postId, id, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
    // A refusal comes back as error and isn't thrown, so the message of success depends on the
    // check below.
    const { error } = await dispatch(sendPostCall('removeComment', args));
    if (!error) showDone(t('delete-comment.comment-just-deleted'));
  });

  // An entry that isn't allowed is false here and is dropped before the menu gets the list. The
  // viewer's own comment gives Delete and Edit. Another's gives Delete with the permission, and
  // Report if moderation is on and the viewer isn't read-only.
  const items: (MenuAction | false)[] = [
    (isOwn || hasPermission('deleteOther.post.comment')) && {
      text: t('delete'),
      Icon: <DeleteIcon />,
      handleClick: remove,
    },
    isOwn && { text: t('edit'), Icon: <EditIcon />, handleClick: startEditing },
    !isOwn &&
      isModerationEnabled() &&
      !isReadOnly && {
        text: t('report-comment'),
        Icon: <ReportIcon />,
        handleClick: () => report('PostComment', id, t('report-comment')),
      },
  ];
  return <ActionsMenu small items={items.filter((item) => item !== false)} />;
}
