/*
 * Binds the title input to the `title` field of the form and shows its validation error; a survey
 * differs only in the placeholder.
 */
import { useController } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { ComposerTextField } from '../../../composer/shared/ComposerTextField';
import type { AnnouncementFields } from './announcementFields';
import { LONGEST_TITLE } from './isAnnouncementComplete';

export function AnnouncementTitleField({ isSurvey }: { isSurvey: boolean }) {
  const { t } = useTexts('messenger');
  // `isAnnouncementComplete` uses the same limit, so both agree: 100 characters pass, while 101
  // give the error text with the number filled in.
  const { field, fieldState } = useController<AnnouncementFields, 'title'>({
    name: 'title',
    rules: {
      required: t('required'),
      maxLength: { value: LONGEST_TITLE, message: t('max-length-field', { number: LONGEST_TITLE }) },
    },
  });
  return (
    <ComposerTextField
      id="tavrin_consCC_messages_Announcement_NewAnnouncement_Name_field"
      ref={field.ref}
      placeholder={isSurvey ? t('survey-title') : t('new-announcement-name')}
      value={field.value}
      onChange={field.onChange}
      error={fieldState.error?.message}
    />
  );
}
