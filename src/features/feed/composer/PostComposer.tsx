/*
 * Sets up the form behind a new post, a survey or an edit, and passes it down through the context
 * of react-hook-form. Two layers of keys decide how long a form lives: one follows the view and
 * the post, the other counts what has been created. The innermost component fixes the stored post,
 * derives the starting values from it and renders the fields.
 */
import { type ComponentProps, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { useDraftForm } from '../../../ui/forms/useDraftForm';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { PageSection } from '../../../ui/layout/PageSection';
import { useWritingSession } from '../../composer/shared/writingHelp/useWritingSession';
import type { Post } from '../api/postRecords';
import { readPost } from '../api/readPost';
import { MobileFeedViews } from './MobileFeedViews';
import { PostForm } from './PostForm';
import { readPostFields } from './postFields';

interface PostComposerProps {
  view: MobileFeedViews;
  /** The post to edit. */
  post?: Post | null;
}

/** Writes a post or a survey, or changes a post. */
export function PostComposer({ view, post }: PostComposerProps) {
  // A post counts in the edit view alone; in other views the composer starts empty even if one is
  // passed. Null becomes undefined here, as the code below expects.
  const stored = view === MobileFeedViews.Edit && post ? post : undefined;
  return (
    <PageSection fullWidth consentModule={CommunicationModule.Newsfeed}>
      <HiddenText as="h1">{useTitle(view)}</HiddenText>
      <Composers key={`${view} ${stored?.objectId}`} view={view} post={stored} />
    </PageSection>
  );
}

function useTitle(view: MobileFeedViews) {
  const { t } = useTexts(['feed', 'messenger', 'newsfeed']);
  if (view === MobileFeedViews.Survey) return t('messenger:create-survey');
  return view === MobileFeedViews.Edit ? t('newsfeed:edit-post') : t('create-post');
}

/** A new key empties the form once it has been sent, so that nothing goes out twice. */
function Composers({ view, post }: PostComposerProps) {
  // The count sits above the keyed component, so it survives the remount that it causes: going
  // from 0 to 1 builds a new form with a new draftId.
  const [sentCount, setSentCount] = useState(0);
  const { isNewsFeedCoPilotEnabled } = useMessagingPreferences();
  const hasHelp = isNewsFeedCoPilotEnabled && view !== MobileFeedViews.Survey;
  // The session is also held above that key, so creating a post doesn't by itself discard it. The
  // hook runs for surveys too, with hasHelp false, because hooks can't be called conditionally.
  const copilotId = useWritingSession(CopilotTopic.Communications, hasHelp);
  const props = { view, post, copilotId, onCreated: () => setSentCount(sentCount + 1) };
  return <Composer key={sentCount} {...props} />;
}

type ComposerProps = PostComposerProps & Omit<ComponentProps<typeof PostForm>, 'stored'>;

function Composer({ post, ...props }: ComposerProps) {
  // Read once per mount. The saver compares the author's edits with this snapshot, so it must not
  // move when the parent passes a newer copy of the post.
  const [stored] = useState(() => (post ? readPost(post) : undefined));
  // The name of the draft holds the stored text: when that has changed since, the draft no longer fits.
  const form = useDraftForm(`post ${props.view} ${stored?.objectId} ${stored?.message}`, {
    defaultValues: readPostFields(stored),
    mode: 'onChange',
  });
  return (
    <FormProvider {...form}>
      <PostForm {...props} stored={stored} />
    </FormProvider>
  );
}
