/*
 * Puts together the menu for the sender of an announcement on the console. Deleting is always
 * offered. An ordinary announcement can also be edited, while a survey can have its results
 * exported by those with the permission, so the menu has one or two items.
 */
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { DeleteIcon, EditIcon } from '../../../../ui/icons/actionIcons';
import { DownloadIcon } from '../../../../ui/icons/DownloadIcon';
import { ActionsMenu, type MenuAction } from '../../../../ui/menus/ActionsMenu';
import { usePollResultsExport } from '../../../content/shared/poll/usePollResultsExport';
import { useSetMessengerView } from '../../shared/MessengerStateProvider';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { MessengerView } from '../../state/chatState';
import { useDeleteAnnouncement } from './useDeleteAnnouncement';

/** What the sender can do with an announcement, on the console. */
export function AnnouncementHeaderMenu({ announcement }: { announcement: TargetedAnnouncement }) {
  // The first namespace is the default one; texts of the second need the prefix, as in
  // `global:export-results`.
  const { t } = useTexts(['messenger', 'global']);
  const { hasPermission } = useAppContext();
  const setView = useSetMessengerView();
  const deleteAnnouncement = useDeleteAnnouncement();
  const exportResults = usePollResultsExport('TargetedAnnouncement');
  const { objectId, poll } = announcement;
  const items: MenuAction[] = [
    {
      text: t('menu-item-delete'),
      Icon: <DeleteIcon />,
      handleClick: () => deleteAnnouncement(objectId),
    },
  ];
  // A survey gets no edit item, in line with the saver, which writes surveys without regard to a
  // stored record.
  if (!poll) {
    items.push({
      text: t('menu-item-edit'),
      Icon: <EditIcon />,
      // Neither call names the announcement: the app learns that editing starts, and the view
      // switches while the open announcement stays current.
      handleClick() {
        dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.onEdit);
        setView(MessengerView.AnnouncementEditing);
      },
    });
  }
  // Without the permission a survey keeps only the delete item. The export goes by the id of the
  // poll, not by that of the announcement.
  if (poll && hasPermission('view.poll.results')) {
    items.push({
      text: t('global:export-results'),
      Icon: <DownloadIcon size={16} color="#53585F" />,
      handleClick: () => exportResults(poll.pollId),
    });
  }
  return <ActionsMenu small items={items} />;
}
