/*
 * Checks the steps between ticking and storing: which ticks call for a manager, which label goes
 * out, and what a form starts with.
 */
import { expect, test } from 'vitest';
import { questionnaires } from '../../../../dev/features/clockin/questionnaires';
import { callsForManager, chooseInitially, toFormValues, toStoredAnswers } from './questionnaireAnswers';

const questions = [
  {
    questionId: 'health',
    questionType: 'Acknowledge' as const,
    questionText: '',
    options: [
      { label: 'Fine', questionOptionId: 'fine' },
      { label: 'Fever', questionOptionId: 'fever', options: { cancelAction: true } },
    ],
  },
];

test('any ticked option can call for a manager, and the first one goes out', () => {
  const chosen = { health: ['Fine', 'Fever'] };
  // Fever alone has `cancelAction`, and it counts although 'Fine' is the label that goes out.
  expect(callsForManager({ questions }, chosen)).toBe(true);
  expect(callsForManager({ questions }, { health: ['Fine'] })).toBe(false);
  expect(toFormValues(chosen)).toEqual({ health: 'Fine' });
});

test('a form begins with its defaults, and with the answers that were given before', () => {
  const [, till] = questionnaires;
  expect(chooseInitially(till?.questionnaire.questions ?? [])).toEqual({ till: 'Yes' });
  // Options without a value are known by their id.
  const stored = toStoredAnswers(questions, { health: 'Fever' });
  // 'Fever' is stored as 'fever' and found again by that id. It returns in an array, since an
  // Acknowledge question takes several ticks.
  expect(chooseInitially(questions, stored)).toEqual({ health: ['Fever'] });
});
