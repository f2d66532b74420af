import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { Loader } from '../../../../ui/feedback/Loader';
import { useDraftForm } from '../../../../ui/forms/useDraftForm';
import { useGroupKind } from '../../recipients/useGroupKind';
import { useMessengerView } from '../../shared/MessengerStateProvider';
import { MessengerView } from '../../state/chatState';
import { useCurrentAnnouncement } from '../currentAnnouncement';
import { AnnouncementForm } from './AnnouncementForm';
import { readAnnouncementFields } from './announcementFields';

interface AnnouncementNewFormProps {
  /** What is written, where the view of the messenger doesn't say it. */
  formView?: MessengerView;
  /** It stands in the details pane. */
  isInPane?: boolean;
}

/** Writes an announcement or a survey, or changes the open announcement. */
export function AnnouncementNewForm(props: AnnouncementNewFormProps) {
  const [sentCount, setSentCount] = useState(0);
  // They tell which groups there are.
  const { isLoaded, hasFailed, reload } = useMessagingPreferences();
  if (!isLoaded) return hasFailed ? <ErrorView reload={reload} /> : <Loader />;
  // What has gone out leaves an empty form: it can't go out twice.
  return <Composer key={sentCount} {...props} onCreated={() => setSentCount(sentCount + 1)} />;
}

function Composer({ formView, ...props }: AnnouncementNewFormProps & { onCreated: () => void }) {
  const shownView = useMessengerView();
  const view = formView ?? shownView;
  const current = useCurrentAnnouncement();
  // As it was at the start, whatever arrives meanwhile.
  const [stored] = useState(view === MessengerView.AnnouncementEditing ? current : undefined);
  const { hasRoleGroups } = useGroupKind();
  // With the text that it changes: an announcement that has changed since is edited anew.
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
