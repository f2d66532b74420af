/*
 * Draws a button that opens a menu for creating an announcement or, with a further permission, a
 * survey. The items don't change the view directly: they hand the change to leave as a callback.
 * The menu's code is loaded on demand when the button is first pressed, and the open state lives
 * here, so that choosing, closing and a failed load can all end it.
 */
import { useRef, useState } from 'react';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { EditIcon } from '../../../ui/icons/actionIcons';
import { ChevronDownIcon } from '../../../ui/icons/ChevronIcons';
import type { MenuAction } from '../../../ui/menus/ActionsMenu';
import { OnDemand } from '../../../ui/OnDemand';
import { ResultsIcon } from '../../composer/shared/settings/settingIcons';
import { useSetCurrentAnnouncementId } from '../announcements/currentAnnouncement';
import { useLeaving } from '../shared/leaving';
import { MessengerCreateButton } from '../shared/listPanel';
import { useSetMessengerView } from '../shared/MessengerStateProvider';
import { MessengerView } from '../state/chatState';

/** Starts an announcement or a survey, for those who may send one. */
export function CreateAnnouncementMenu() {
  const { t } = useTexts('messenger');
  const { hasPermission } = useAppContext();
  const { isAnnouncementsEnabled } = useMessagingPreferences();
  const setView = useSetMessengerView();
  const leave = useLeaving();
  const setCurrentId = useSetCurrentAnnouncementId();
  const [isOpen, setIsOpen] = useState(false);
  // Lets the menu find the button's element. It is read through a function, because the ref is
  // still null during the first render.
  const frame = useRef<HTMLDivElement>(null);
  // Both permissions are required: sending without viewing isn't enough.
  const canSend = hasPermission('send.announcements') && hasPermission('view.announcements');
  // Stands below the hooks on purpose, since React needs them called in the same order in every
  // render.
  if (!canSend || !isAnnouncementsEnabled()) return null;

  const items: MenuAction[] = [
    {
      id: 'tavrin_consCC_messages_Create_CreateAnnouncement_item',
      text: t('menu-item-label-create-announcement'),
      Icon: <EditIcon />,
      // Clearing the current announcement belongs inside the callback, along with the change of
      // view: until leave runs it, the open announcement stays as it is. The id goes first, so
      // that creating doesn't begin with an existing announcement selected.
      handleClick: () =>
        leave(() => {
          setCurrentId(null);
          setView(MessengerView.AnnouncementCreating);
        }),
    },
  ];
  // Comes on top of the two permissions above. The array is built anew in each render, so adding
  // to it doesn't pile up entries.
  if (hasPermission('create.poll')) {
    items.push({
      id: 'tavrin_consCC_messages_Create_CreateSurvey_item',
      text: t('menu-item-label-create-survey'),
      Icon: <ResultsIcon size={16} color="#53585F" />,
      handleClick: () => leave(() => setView(MessengerView.SurveyCreating)),
    });
  }
  // OnDemand is mounted only while the menu is open. If loading fails, isOpen goes back to false,
  // so that the button can be pressed again for another try.
  return (
    <div ref={frame}>
      <MessengerCreateButton
        primary
        id="tavrin_consCC_interface_messages_CreateAnnouncement_btn"
        type="button"
        aria-haspopup="menu"
        aria-expanded={isOpen}
        label={
          <>
            {t('menu-button-label-create')} <ChevronDownIcon color="currentColor" />
          </>
        }
        onClick={() => setIsOpen(true)}
      />
      {isOpen && (
        <OnDemand load={loadList} onFailure={() => setIsOpen(false)}>
          {({ ActionsMenuList }) => (
            <ActionsMenuList
              isBelow
              findButton={() => frame.current}
              items={items}
              close={() => setIsOpen(false)}
            />
          )}
        </OnDemand>
      )}
    </div>
  );
}

/**
 * The dynamic import keeps the menu list out of the code that is loaded at first. Defined outside
 * the component, it is the same function in every render.
 */
const loadList = () => import('../../../ui/menus/ActionsMenuList');
