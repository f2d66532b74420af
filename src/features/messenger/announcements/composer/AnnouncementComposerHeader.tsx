/*
 * Titles the composer by the view of the messenger: SurveyCreating gives the title of a survey,
 * and each other view, editing included, gives the one of a new announcement.
 */
import { useTexts } from '../../../../i18n/useTexts';
import { ComposerHeader } from '../../shared/ComposerHeader';
import { useMessengerView } from '../../shared/MessengerStateProvider';
import { MessengerView } from '../../state/chatState';

export function AnnouncementComposerHeader() {
  const { t } = useTexts('messenger');
  const isSurvey = useMessengerView() === MessengerView.SurveyCreating;
  return (
    <ComposerHeader
      title={isSurvey ? t('create-survey') : t('new-announcement')}
      closeButtonId="tavrin_consCC_messages_Announcement_NewAnnouncement_Close_btn"
    />
  );
}
