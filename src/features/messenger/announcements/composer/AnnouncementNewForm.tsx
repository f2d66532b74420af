import { type ComponentProps, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { useSwitches } from '../../../../core/switches/useSwitches';
import { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../../i18n/useTexts';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { Loader } from '../../../../ui/feedback/Loader';
import { useDraftForm } from '../../../../ui/forms/useDraftForm';
import { HiddenText } from '../../../../ui/labels/HiddenText';
import { useWritingSession } from '../../../composer/shared/writingHelp/useWritingSession';
import { useGroupKind } from '../../recipients/useGroupKind';
import { useMessengerView } from '../../shared/MessengerStateProvider';
import { MessengerView } from '../../state/chatState';
import { useCurrentAnnouncement } from '../currentAnnouncement';
import { AnnouncementForm } from './AnnouncementForm';
import { readAnnouncementFields } from './announcementFields';

interface AnnouncementNewFormProps {
  /** Says what somebody writes, where the view of the messenger doesn't. */
  formView?: MessengerView;
  /** Whether the form stands in the details pane of the messenger. */
  isInPane?: boolean;
}

/** Writes an announcement or a survey, or changes the open announcement. */
export function AnnouncementNewForm({ formView, isInPane }: AnnouncementNewFormProps) {
  const { t } = useTexts('messenger');
  const [sentCount, setSentCount] = useState(0);
  const shownView = useMessengerView();
  const view = formView ?? shownView;
  const { isLoaded, hasFailed, reload, isAnnouncementCoPilotEnabled } = useMessagingPreferences();
  const { isSettled } = useSwitches();
  const isSurvey = view === MessengerView.SurveyCreating;
  const hasHelp = isAnnouncementCoPilotEnabled && !isSurvey;
  const copilotId = useWritingSession(CopilotTopic.Announcements, hasHelp);
  // Both the preferences and the switches tell which groups there are to write to.
  if (!isLoaded && hasFailed) return <ErrorView reload={reload} />;
  if (!isLoaded || !isSettled) return <Loader />;
  const props = { view, isInPane, copilotId, onCreated: () => setSentCount(sentCount + 1) };
  return (
    <>
      {!isInPane && <HiddenText as="h1">{isSurvey ? t('create-survey') : t('new-announcement')}</HiddenText>}
      {/* A new key empties the form once it has been sent, so that nothing goes out twice. */}
      <Composer key={sentCount} {...props} />
    </>
  );
}

interface ComposerProps extends Omit<ComponentProps<typeof AnnouncementForm>, 'isSurvey' | 'stored'> {
  view: MessengerView;
}

function Composer({ view, ...props }: ComposerProps) {
  const current = useCurrentAnnouncement();
  // The announcement as it was when somebody began to edit it, whatever arrives meanwhile.
  const [stored] = useState(view === MessengerView.AnnouncementEditing ? current : undefined);
  const { hasRoleGroups } = useGroupKind();
  // The name of the draft holds the stored text: when that has changed since, the draft no longer fits.
  const form = useDraftForm(`announcement ${view} ${stored?.objectId} ${stored?.message}`, {
    defaultValues: readAnnouncementFields(stored, hasRoleGroups),
    mode: 'onChange',
  });
  return (
    <FormProvider {...form}>
      <AnnouncementForm {...props} isSurvey={view === MessengerView.SurveyCreating} stored={stored} />
    </FormProvider>
  );
}
