/*
 * Lays out the fields of an announcement or a survey and joins the hooks that send it. The fields
 * live in the form context that AnnouncementNewForm provides, so this component must be rendered
 * inside it. Sending runs from the form or the app's event through the submit of useUploads to the
 * one of useAnnouncementSaver, and both are given the same isComplete. The schedule and the
 * writing help are created once here and handed down, so that the controls and the check share one
 * state.
 */
import styled from '@emotion/styled';
import { useCallback } from 'react';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { useIsConsole } from '../../../../core/session/AppContext';
import { ComposerBody, ComposerForm } from '../../../composer/shared/ComposerForm';
import { AttachedFiles } from '../../../composer/shared/files/AttachedFiles';
import { UploadButtons } from '../../../composer/shared/files/UploadButtons';
import { useUploads } from '../../../composer/shared/files/useUploads';
import { MessageField } from '../../../composer/shared/MessageField';
import { PostNowButton } from '../../../composer/shared/schedule/PostNowButton';
import { ScheduleNote } from '../../../composer/shared/schedule/ScheduleNote';
import { useSchedule } from '../../../composer/shared/schedule/useSchedule';
import { SettingsBar } from '../../../composer/shared/settings/SettingsBar';
import { HelpedMessage } from '../../../composer/shared/writingHelp/HelpedMessage';
import { WritingHelpMenu } from '../../../composer/shared/writingHelp/WritingHelpMenu';
import { PostStatus } from '../../../content/api/contentRecords';
import { useSetMessengerView } from '../../shared/MessengerStateProvider';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { MessengerView } from '../../state/chatState';
import { AnnouncementRecipientsField } from './AnnouncementRecipientsField';
import { AnnouncementSettings } from './AnnouncementSettings';
import { AnnouncementTitleField } from './AnnouncementTitleField';
import { SurveyQuestionsEditor } from './SurveyQuestionsEditor';
import { useAnnouncementHelp } from './useAnnouncementHelp';
import { useAnnouncementReport } from './useAnnouncementReport';
import { useAnnouncementSaver } from './useAnnouncementSaver';

interface AnnouncementFormProps {
  /**
   * A survey has the questions editor in place of the message and its files, and no upload
   * buttons.
   */
  isSurvey: boolean;
  /** The announcement that is being edited. */
  stored?: TargetedAnnouncement;
  /** The session of the writing help. */
  copilotId: string | null;
  /**
   * AnnouncementNewForm answers this by counting up the key of the form, from 0 to 1 after the
   * first one, which mounts a new form in place of the sent one.
   */
  onCreated: () => void;
  isInPane?: boolean;
}

/** What the composer shows. On the phone, the app has the buttons that send, schedule and cancel. */
export function AnnouncementForm(props: AnnouncementFormProps) {
  const { isSurvey, stored, copilotId, onCreated, isInPane } = props;
  const isConsole = useIsConsole();
  // One schedule serves the note, the expiry setting and the button. An announcement that is
  // already published can't be scheduled any more, while a new one, with no stored status, can.
  const schedule = useSchedule();
  const help = useAnnouncementHelp(copilotId);
  // A function and not a value: isPicking is a ref, whose change causes no render, so it has to be
  // read at the moment of sending. An open date picker or busy writing help makes the announcement
  // incomplete.
  const isComplete = () => !schedule.isPicking.current && !help.isBusy;
  const saver = useAnnouncementSaver({
    isSurvey,
    stored,
    onCreated,
    isComplete,
    recordSentText: help.recordSentText,
  });
  // From here on only this submit may be used: calling saver.submit directly would leave the
  // uploads out of account.
  const { submit, isUploading, setUploading } = useUploads(saver.submit, isComplete);
  useAnnouncementReport(isSurvey);

  // The app's own send button takes the same way as the form, with the same checks.
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.submit, submit);
  const setView = useSetMessengerView();
  // Only an edit has an announcement to return to; for a new one the event changes nothing here.
  // The callback stays the same between renders until the stored announcement or the setter
  // changes.
  const cancelEditing = useCallback(() => {
    if (stored) setView(MessengerView.Announcement);
  }, [stored, setView]);
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.cancelEditing, cancelEditing);

  return (
    <ComposerForm submit={submit} isBusy={saver.isSending || isUploading} isInPane={isInPane}>
      {/* While somebody uses the writing help, the settings scroll away and leave it their room. */}
      <ComposerBody data-scrolls={isInPane && isConsole && !help.isAsking}>
        <AnnouncementTitleField isSurvey={isSurvey} />
        <AnnouncementRecipientsField />
        {isSurvey ? (
          <SurveyQuestionsEditor />
        ) : (
          <>
            <HelpedMessage help={help}>
              <MessageField
                {...help.editor}
                id="tavrin_consCC_messages_Announcement_NewAnnouncement_Message_area"
              />
            </HelpedMessage>
            <AttachedFiles />
          </>
        )}
        <ScheduleNote postNow={schedule.postNow} />
      </ComposerBody>
      <SettingsBar>
        <WritingHelpMenu help={help}>
          {!isSurvey && <UploadButtons setUploading={setUploading} />}
          <LastRow>
            <AnnouncementSettings isSurvey={isSurvey} pickExpiry={schedule.pickExpiry} />
            {isConsole && (
              <PostNowButton
                id="tavrin_consCC_messages_Announcement_NewAnnouncement_PostNow_btn"
                canSchedule={stored?.status !== PostStatus.Published}
                onChange={schedule.choose}
              />
            )}
          </LastRow>
        </WritingHelpMenu>
      </SettingsBar>
    </ComposerForm>
  );
}

/**
 * On a narrow screen the button wraps below the settings. Only the console keeps 20 pixels free at
 * the end of the row.
 */
const LastRow = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  alignItems: 'center',
  paddingInlineEnd: theme.isConsole ? 20 : 0,
}));
