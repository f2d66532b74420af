/*
 * Builds the main page as a list of sections and hands it to one of two layouts, cards on the
 * console and a plain list elsewhere. The consent switch is there from the start, while contacts
 * and channels are added once the consent is accepted. Both of those report a contact that needs
 * attention through the same function, which opens a dialog on the console and a separate page
 * elsewhere.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useAppState, useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';
import { HiddenText } from '../../../ui/labels/HiddenText';
import {
  useNotificationsCenterState,
  useNotificationsCenterUnmount,
} from '../../person/shared/notifications/useNotificationsCenter';
import { ConsentTitle } from './ConsentTitle';
import { ContactInfoDialog } from './ContactInfoDialog';
import { ContactList } from './ContactList';
import { NotificationChannelTable } from './NotificationChannelTable';
import { NotificationsCenterRoute } from './NotificationsCenterRoute';
import { SettingsCards } from './SettingsCards';
import { type SettingsSection, SettingsSectionList } from './SettingsSectionList';
import { type ContactItem, useContactItems } from './useContactItems';
import { useIsReadOnly } from './useIsReadOnly';

interface NotificationsCenterMainProps {
  changeConsent: (isWanted: boolean) => void;
}

export function NotificationsCenterMain({ changeConsent }: NotificationsCenterMainProps) {
  const { t } = useTexts('notificationsCenter');
  const isConsole = useIsConsole();
  const enterprise = useAppState().enterpriseData?.displayName;
  const { isConsentAccepted } = useNotificationsCenterState();
  const contacts = useContactItems();
  // The contact the console's dialog explains; closing the dialog sets it back to undefined.
  const [explained, setExplained] = useState<ContactItem>();
  const isReadOnly = useIsReadOnly();
  const unmount = useNotificationsCenterUnmount();
  const navigate = useNavigate();
  // Back closes an open layer first. Only when there was none does the host hear that the screen
  // is done, with null because no contact is to be edited.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => {
    if (!closeTopLayer()) unmount(null);
  });

  // The contact list holds an entry for both types, so the lookup finds one. The page receives it
  // as navigation state, a copy from the moment of the tap that doesn't follow later profile
  // changes.
  function upsertContactInfo(type: ContactItem['type']) {
    const item = contacts.find((contact) => contact.type === type);
    if (isConsole) setExplained(item);
    else navigate(NotificationsCenterRoute.UpsertContactInfo, { state: item });
  }

  const sections: SettingsSection[] = [
    {
      id: 'main-control',
      title: <ConsentTitle />,
      switchRow: {
        text: t('receive-push-email-sms-notifications-from-x', { enterprise }),
        value: isConsentAccepted,
        onChange: changeConsent,
      },
    },
  ];
  // Taking the consent back removes both sections on the next render, along with the local state
  // of the table.
  if (isConsentAccepted) {
    sections.push(
      {
        id: 'where-you-receive-notifications',
        title: t('where-you-receive-notifications'),
        description: t('this-information-is-synced-from-your-tp'),
        content: <ContactList contacts={contacts} disabled={isReadOnly} edit={upsertContactInfo} />,
      },
      {
        id: 'customize-notifications',
        title: t('customize-notifications'),
        description: t('choose-which-type-of-notifications-you-like-to-receive'),
        content: <NotificationChannelTable disabled={isReadOnly} upsertContactInfo={upsertContactInfo} />,
      },
    );
  }
  return (
    <>
      <HiddenText as="h1">{t('notification-center')}</HiddenText>
      {isConsole ? (
        <SettingsCards sections={sections} disabled={isReadOnly} />
      ) : (
        <SettingsSectionList sections={sections} />
      )}
      <ContactInfoDialog item={explained} close={() => setExplained(undefined)} />
    </>
  );
}
