import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useDraftForm } from '../../../ui/forms/useDraftForm';
import { PageSection } from '../../../ui/layout/PageSection';
import type { Post } from '../api/postRecords';
import { readPost } from '../api/readPost';
import { MobileFeedViews } from '../shared/MobileFeedViews';
import { PostForm } from './PostForm';
import { readPostFields } from './postFields';

interface PostComposerProps {
  view: MobileFeedViews;
  /** The one to edit. */
  post?: Post | null;
}

/** Writes a post or a survey, or changes a post. What has gone out leaves an empty form: it can't go out twice. */
export function PostComposer({ view, post }: PostComposerProps) {
  const [sentCount, setSentCount] = useState(0);
  const stored = view === MobileFeedViews.Edit && post ? post : undefined;
  return (
    <PageSection fullWidth consentModule={CommunicationModule.Newsfeed}>
      <Composer
        key={`${view} ${stored?.objectId} ${sentCount}`}
        view={view}
        post={stored}
        onCreated={() => setSentCount(sentCount + 1)}
      />
    </PageSection>
  );
}

function Composer({ post, ...props }: { view: MobileFeedViews; post?: Post; onCreated: () => void }) {
  const [stored] = useState(() => post && readPost(post));
  // With the text that it changes: a post that has changed since is edited anew.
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
