/*
 * Lays out questions one below the other, each with its text and whatever the caller draws for it.
 */
import type { ReactNode } from 'react';
import { ListItems } from '../../../ui/feedback/ListItems';
import { QuestionField, QuestionNumber, QuestionRow } from '../../content/shared/poll/questionLayout';
import type { Question } from '../state/questionnaireRecords';
import { QuestionText } from './QuestionText';

interface QuestionListProps {
  questions?: Question[];
  /** Draws what stands below a question. */
  children: (question: Question) => ReactNode;
}

export function QuestionList({ questions = [], children: drawAnswer }: QuestionListProps) {
  // The number is the place in the whole list, so questions without numbering count too: if the
  // second of three has none, the others show 1 and 3.
  return (
    <ListItems items={questions} keyOf={({ questionId }) => questionId}>
      {(question) => (
        <QuestionRow dir="auto">
          {question.numbering && <QuestionNumber>{questions.indexOf(question) + 1}.</QuestionNumber>}
          <QuestionField>
            <QuestionText question={question} />
            {drawAnswer(question)}
          </QuestionField>
        </QuestionRow>
      )}
    </ListItems>
  );
}
