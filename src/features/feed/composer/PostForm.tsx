/*
 * Joins the fields of a post or a survey to scheduling, uploads, writing help and saving. Sending
 * runs through a chain: the form or an event of the app calls the submit of the uploads, which is
 * built on the submit of the saver, and both get the same check for unfinished work. The fields
 * live in the form context, so the parts shown here read and write them there and little is passed
 * as props. A change of delivery also arrives as an event, whichever button it comes from.
 */
import styled from '@emotion/styled';
import { useFormContext, useWatch } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useIsConsole } from '../../../core/session/AppContext';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { buildElementId } from '../../../ui/buildElementId';
import { ComposerBody, ComposerForm } from '../../composer/shared/ComposerForm';
import { AttachedFiles } from '../../composer/shared/files/AttachedFiles';
import { UploadButtons } from '../../composer/shared/files/UploadButtons';
import { useUploads } from '../../composer/shared/files/useUploads';
import { QuestionEditor } from '../../composer/shared/questions/QuestionEditor';
import { PostNowButton } from '../../composer/shared/schedule/PostNowButton';
import { ScheduleNote } from '../../composer/shared/schedule/ScheduleNote';
import { useSchedule } from '../../composer/shared/schedule/useSchedule';
import { SettingsBar } from '../../composer/shared/settings/SettingsBar';
import { HelpedMessage } from '../../composer/shared/writingHelp/HelpedMessage';
import { useWritingHelp } from '../../composer/shared/writingHelp/useWritingHelp';
import { WritingHelpMenu } from '../../composer/shared/writingHelp/WritingHelpMenu';
import { PostStatus } from '../../content/api/contentRecords';
import type { Post } from '../api/postRecords';
import { AuthorLine } from './AuthorLine';
import { CategoryField } from './CategoryField';
import { LinkPreviewField } from './LinkPreviewField';
import { MobileFeedViews } from './MobileFeedViews';
import { PostMessageField } from './PostMessageField';
import { PostSettings } from './PostSettings';
import type { PostFields } from './postFields';
import { usePostReport } from './usePostReport';
import { usePostSaver } from './usePostSaver';

interface PostFormProps {
  view: MobileFeedViews;
  /** The post that is being edited. */
  stored?: Post;
  /** The session of the writing help. */
  copilotId: string | null;
  /**
   * Called after a new post has been saved, not after an edit. The parent then replaces the whole
   * form.
   */
  onCreated: () => void;
}

/** What the composer shows. On the phone, the app has the buttons that send and schedule. */
export function PostForm({ view, stored, copilotId, onCreated }: PostFormProps) {
  // On the console this component brings its own button; elsewhere the sending and scheduling come
  // in through the two events below.
  const isConsole = useIsConsole();
  const isSurvey = view === MobileFeedViews.Survey;
  const schedule = useSchedule();
  // getValues reads without subscribing, so a change of category doesn't render the whole composer
  // again.
  const { getValues } = useFormContext<PostFields>();
  const help = useWritingHelp({
    topic: CopilotTopic.Communications,
    copilotId,
    // A function rather than a value: the category is read when the help asks for it, so it is the
    // one chosen by then.
    describe: () => ({ postCategory: getValues('category') }),
  });
  // Has to be called at the moment of sending. isPicking is a ref, and a change to it causes no
  // render, so a value computed during render could be out of date.
  const isComplete = () => !schedule.isPicking.current && !help.isBusy;
  const { recordSentText } = help;
  // The saver comes first because useUploads takes its submit. From here on, use the submit that
  // useUploads returns: calling saver.submit directly would bypass the uploads.
  const saver = usePostSaver({ view, stored, onCreated, isComplete, recordSentText });
  const { submit, isUploading, setUploading } = useUploads(saver.submit, isComplete);
  usePostReport(view);

  // The app's button runs the same submit as the form, so both ways of sending pass the same
  // checks.
  useIntegrationEvent(INTEGRATION_EVENTS.feed.submit, submit);
  // The console's button below doesn't call schedule.choose itself but dispatches this same event,
  // so the choice is applied in one place.
  useIntegrationEvent(INTEGRATION_EVENTS.feed.togglePostCreationMode, ({ newDeliveryVariant }) =>
    schedule.choose(newDeliveryVariant),
  );

  // The form counts as busy while the saver sends or a file uploads. A new post has no status,
  // which differs from Published, so it can be scheduled; a post that is already published can't.
  return (
    <ComposerForm submit={submit} isBusy={saver.isSending || isUploading}>
      <ComposerBody>
        <Top>
          <AuthorLine />
          {!isSurvey && <CategoryField />}
        </Top>
        {isSurvey ? (
          <QuestionEditor index={0} required />
        ) : (
          <>
            <HelpedMessage help={help}>
              <PostMessageField editor={help.editor} />
            </HelpedMessage>
            <LinkPreviewField />
            <AttachedFiles />
          </>
        )}
        <ScheduleNote postNow={schedule.postNow} />
      </ComposerBody>
      <SettingsBar>
        <WritingHelpMenu help={help}>
          {!isSurvey && <PostUploadButtons setUploading={setUploading} />}
          <PostSettings view={view} pickExpiry={schedule.pickExpiry} />
        </WritingHelpMenu>
      </SettingsBar>
      {isConsole && (
        <SubmitBar>
          <PostNowButton
            id={buildElementId('Newsfeed', 'Post_button')}
            canSchedule={stored?.status !== PostStatus.Published}
            onChange={(newDeliveryVariant) =>
              dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.togglePostCreationMode, { newDeliveryVariant })
            }
          />
        </SubmitBar>
      )}
    </ComposerForm>
  );
}

/** A post has files or the preview of a link, not both. Hidden, not removed: somebody may just be choosing a file. */
function PostUploadButtons(props: { setUploading: (isUploading: boolean) => void }) {
  const { control } = useFormContext<PostFields>();
  // useWatch renders this small component again when the preview changes, and leaves the rest of
  // the form alone. Null metadata, or a preview without a url, keeps the buttons visible.
  const preview = useWatch({ control, name: 'metadata' });
  return (
    <div hidden={Boolean(preview?.url)}>
      <UploadButtons {...props} />
    </div>
  );
}

const Top = styled.div({ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 12 });

/** In the corner of the page; where the card leaves no room beside it, at the end of the card. */
const SubmitBar = styled.div(({ theme }) => ({
  position: 'fixed',
  insetInlineEnd: 20,
  bottom: 20,
  zIndex: 1,
  [`@media not all and ${theme.themeDevices.xl}`]: {
    position: 'sticky',
    bottom: 0,
    padding: '8px 20px',
    borderRadius: theme.dimensions.borderRadSettings,
    background: theme.colors.bgMain,
    textAlign: 'end',
  },
}));
