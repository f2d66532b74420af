/*
 * Edits the list `poll.questions` in the surrounding form. The field array supplies the rows and
 * the calls that add or remove them, while `QuestionEditor` receives an index to find its own
 * question by.
 */
import styled from '@emotion/styled';
import { useFieldArray, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { Button } from '../../../../ui/buttons/Button';
import { QuestionEditor } from '../../../composer/shared/questions/QuestionEditor';
import { createQuestion } from '../../../composer/shared/questions/questionFields';
import { PollQuestionType } from '../../../content/shared/poll/pollRecords';
import type { AnnouncementFields } from './announcementFields';

/** The questions of a survey, as many as somebody likes to ask. */
export function SurveyQuestionsEditor() {
  const { t } = useTexts('messenger');
  const { control } = useFormContext<AnnouncementFields>();
  // `id` is generated by the field array and serves as the key: with the index instead, removing a
  // middle question would pair the later cards with the wrong state. The last remaining question
  // gets no `onRemove`, so the list can't be emptied here. A new question lands at index
  // `fields.length`: with two present, the focus goes to `poll.questions.2.questionText`.
  const { fields, append, remove } = useFieldArray({ control, name: 'poll.questions' });
  const textAnswer = { value: PollQuestionType.Text, label: t('poll-answer-type-label-text') };
  return (
    <>
      {fields.map(({ id }, index) => (
        <Card key={id}>
          <QuestionEditor
            index={index}
            moreTypes={[textAnswer]}
            textId="tavrin_consCC_messages_Announcement_NewSurvey_QuestionHere_field"
            typeId="tavrin_consCC_messages_Announcement_NewSurvey_SurveyType_menu"
            onRemove={fields.length > 1 ? () => remove(index) : undefined}
          />
        </Card>
      ))}
      <Button
        type="button"
        outlined
        label={t('poll-button-label-add-question')}
        style={{ alignSelf: 'flex-start' }}
        onClick={() =>
          append(createQuestion(), { focusName: `poll.questions.${fields.length}.questionText` })
        }
      />
    </>
  );
}

const Card = styled.div(({ theme }) => ({
  padding: 12,
  border: `1px solid ${theme.colors.itemBorder}`,
  borderRadius: theme.dimensions.borderRadCard,
}));
