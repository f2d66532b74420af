/*
 * Builds the menu of a post from who is looking, what they may do and whether the post is a poll.
 * Deleting and reporting also lead back to the list if the post is still the open one. Editing is
 * handed on as an integration event.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { DeleteIcon, EditIcon, MuteIcon, ReportIcon } from '../../../ui/icons/actionIcons';
import { DownloadIcon } from '../../../ui/icons/DownloadIcon';
import { ActionsMenu, type MenuAction } from '../../../ui/menus/ActionsMenu';
import { usePollResultsExport } from '../../content/shared/poll/usePollResultsExport';
import type { Post } from '../api/postRecords';
import { sendPostCall } from '../api/sendPostCall';
import { leavePost } from './leavePost';
import { useDeletePost } from './useDeletePost';
import { useReadOnlyViewer } from './useReadOnlyViewer';
import { useReport } from './useReport';

/** What the viewer may do with a post. */
export function PostActionsMenu({ post }: { post: Post }) {
  const { t } = useTexts(['feed', 'global']);
  const dispatch = useStoreDispatch();
  const { hasPermission, isConsole } = useAppContext();
  const { isModerationEnabled } = useMessagingPreferences();
  const isReadOnly = useReadOnlyViewer();
  const report = useReport();
  const deletePost = useDeletePost();
  const exportResults = usePollResultsExport('Post');
  const { objectId: id, sender, following, poll } = post;
  // Without a profile, the left side is undefined, which matches no sender who has an id.
  const isOwn = useCurrentProfile()?.memberId === sender.id;

  async function reportPost() {
    // The answer may take a while, so leavePost checks that this post is still the current one.
    if (await report('Post', id, t('report-post-title'))) dispatch(leavePost(id));
  }

  function mute() {
    const args = { id, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
    dispatch(sendPostCall('toggleDisableNotifications', args));
  }

  // The order here is the order in the menu. An author who follows a plain post gets edit, delete
  // and mute; with a poll, edit and mute fall away.
  const items: (MenuAction | false)[] = [
    !isOwn &&
      isModerationEnabled() &&
      !isReadOnly && { text: t('report-post'), Icon: <ReportIcon />, handleClick: reportPost },
    isOwn &&
      !poll && {
        text: t('edit'),
        Icon: <EditIcon />,
        handleClick: () => dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.editPostClicked, post),
      },
    (isOwn || hasPermission('deleteOther.post')) && {
      text: t('delete'),
      Icon: <DeleteIcon />,
      // This hides the post at once. The request goes out later, from DeletionNotice, unless
      // somebody undoes it.
      handleClick: () => deletePost(id),
    },
    Boolean(following) &&
      !poll && {
        text: t('mute-post'),
        Icon: <MuteIcon />,
        handleClick: mute,
      },
    isConsole && hasPermission('view.poll.results') && poll
      ? {
          text: t('global:export-results'),
          Icon: <DownloadIcon size={16} color="#53585F" />,
          handleClick: () => exportResults(poll.pollId),
        }
      : false,
  ];
  // Only false is dropped, so a condition must not end in undefined. That is why following goes
  // through Boolean and the export uses a conditional with false at its end.
  return <ActionsMenu items={items.filter((item) => item !== false)} />;
}
