import { useTexts } from '../../../../i18n/useTexts';
import { CloseIcon } from '../../../../ui/icons/CloseIcon';
import { useMessengerView, useSetMessengerView } from '../../shared/MessengerStateProvider';
import { ComposerHeaderBar, ComposerHeaderTitle, MessengerHeaderButton } from '../../shared/paneHeader';
import { MessengerView } from '../../state/chatState';

export function AnnouncementComposerHeader() {
  const { t } = useTexts('messenger');
  const isSurvey = useMessengerView() === MessengerView.SurveyCreating;
  const setView = useSetMessengerView();
  return (
    <ComposerHeaderBar>
      <ComposerHeaderTitle>{isSurvey ? t('create-survey') : t('new-announcement')}</ComposerHeaderTitle>
      <MessengerHeaderButton
        id="tavrin_consCC_messages_Announcement_NewAnnouncement_Close_btn"
        type="button"
        aria-label={t('close')}
        onClick={() => setView(MessengerView.Empty)}
      >
        <CloseIcon />
      </MessengerHeaderButton>
    </ComposerHeaderBar>
  );
}
