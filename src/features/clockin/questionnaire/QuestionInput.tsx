/*
 * Draws the options of a question and turns a tap into the next value, which the parent keeps.
 */
import { stripTags } from '../../../ui/text/stripTags';
import { ChoiceGroup } from '../parts/ChoiceGroup';
import type { Question } from '../state/questionnaireRecords';
import { hasInput, takesSeveral } from './questionnaireAnswers';

interface QuestionInputProps {
  question: Question;
  /**
   * An array, even an empty one, makes taps add and remove options. With anything else, undefined
   * included, a tap replaces the value.
   */
  value?: string | string[];
  onChange: (value: string | string[]) => void;
  /** Shows what the employer has to say about an option. */
  setMessage: (html: string) => void;
}

export function QuestionInput({ question, value, onChange, setMessage }: QuestionInputProps) {
  if (!hasInput(question)) return null;

  function choose(label: string) {
    const text = question.options.find((option) => option.label === label)?.confirmationText;
    if (text) setMessage(text);
    if (!Array.isArray(value)) return onChange(label);
    // With A and B chosen, a tap on A leaves B, and a tap on C gives A, B, C. Either way it is a
    // new array, so the parent's value stays untouched.
    onChange(value.includes(label) ? value.filter((other) => other !== label) : [...value, label]);
  }

  return (
    <ChoiceGroup
      label={stripTags(question.questionText ?? '')}
      isRow={!takesSeveral(question)}
      options={question.options.map(({ label }) => ({ value: label, label }))}
      value={value}
      onChange={choose}
    />
  );
}
