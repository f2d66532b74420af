/*
 * Puts the parts of a post composer on show inside a real react-hook-form context, without a
 * server call of its own. Form creates the default values and hands the form to its children
 * through FormProvider, so parts that read the form context must be rendered beneath it. Schedule
 * is a separate component for that reason: its hook runs below the provider. Each exhibit mounts
 * its own Form, so their values are independent.
 */
import { type ReactNode, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ComposerBody } from '../../../src/features/composer/shared/ComposerForm';
import { ComposerMenuRow } from '../../../src/features/composer/shared/ComposerMenuRow';
import { AttachedFiles } from '../../../src/features/composer/shared/files/AttachedFiles';
import { sortAttachments } from '../../../src/features/composer/shared/files/sortAttachments';
import { UploadButtons } from '../../../src/features/composer/shared/files/UploadButtons';
import { findMessageProblem } from '../../../src/features/composer/shared/findMessageProblem';
import { MessageField } from '../../../src/features/composer/shared/MessageField';
import { QuestionEditor } from '../../../src/features/composer/shared/questions/QuestionEditor';
import { createQuestion } from '../../../src/features/composer/shared/questions/questionFields';
import { PostNowButton } from '../../../src/features/composer/shared/schedule/PostNowButton';
import { ScheduleNote } from '../../../src/features/composer/shared/schedule/ScheduleNote';
import { useSchedule } from '../../../src/features/composer/shared/schedule/useSchedule';
import {
  AnonymousToggle,
  ExpiryButton,
  OffClockToggle,
  ReactionsToggle,
  ResultsToggle,
} from '../../../src/features/composer/shared/settings/commonSettings';
import { SettingsBar, SettingsRow } from '../../../src/features/composer/shared/settings/SettingsBar';
import { EmojiIcon } from '../../../src/ui/icons/EmojiIcon';
import { createFeedRecords } from '../../features/feed/records';

/**
 * Flattens the attachments of the sample posts into one list, in post order. This happens once at
 * load, and the exhibits share the result.
 */
const attachments = createFeedRecords().posts.flatMap((post) => post.attachments);

export const exhibits = {
  Composer: () => (
    <Form>
      <ComposerBody>
        <MessageField validate={findMessageProblem} />
        <AttachedFiles />
        <ScheduleNote postNow={() => {}} />
      </ComposerBody>
      <SettingsBar>
        <ComposerMenuRow icon={<EmojiIcon />} label="Improve" endAdornment="Beta" onClick={() => {}} />
        <UploadButtons setUploading={() => {}} />
        <Schedule />
      </SettingsBar>
    </Form>
  ),
  // Index 0 points at the single question that Form puts into poll.questions; a higher index would
  // have no default value behind it.
  SurveyQuestion: () => (
    <Form>
      <QuestionEditor index={0} required />
    </Form>
  ),
};

function Form({ children }: { children: ReactNode }) {
  // The initialiser function makes the sorting run on mount and not on each render. At most three
  // attachments are taken, and the cast to never switches off type checking of the argument, so a
  // change in the sample records will not show up as a type error here.
  const [files] = useState(() => sortAttachments(attachments.slice(0, 3) as never));
  // A new object on each render, but react-hook-form keeps the default values of the first one, so
  // the question does not change under the user.
  const poll = { questions: [createQuestion()] };
  // Mode onChange runs validation while the user types, so a problem found by findMessageProblem
  // appears without a submit. The sorted files are spread in after the plain settings, so a key of
  // the same name would replace one of them; poll comes last and wins over both.
  const form = useForm({
    mode: 'onChange',
    defaultValues: {
      message: '',
      deliveryDate: null,
      expiryDate: null,
      enableReactions: true,
      ...files,
      poll,
    },
  });
  return <FormProvider {...form}>{children}</FormProvider>;
}

function Schedule() {
  // One call of the hook supplies both handlers: pickExpiry goes to the expiry button and choose
  // to the post button. Calling it twice would create two separate hook instances.
  const { choose, pickExpiry } = useSchedule();
  return (
    <SettingsRow>
      <ReactionsToggle />
      <OffClockToggle />
      <ExpiryButton pickExpiry={pickExpiry} />
      <ResultsToggle />
      <AnonymousToggle />
      <PostNowButton id="post-now" onChange={choose} canSchedule />
    </SettingsRow>
  );
}
