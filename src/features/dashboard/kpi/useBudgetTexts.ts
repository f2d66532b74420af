/*
 * Turns a label into one of three sets of translation keys, then gives a function that looks up a
 * text in that set. The label goes along with each translation, and so does the count if there is
 * one.
 */
import { useTexts } from '../../../i18n/useTexts';

const TEXTS = {
  budget: {
    hours: 'dashboard:budgeted-hrs',
    hoursUnder: 'dashboard:hrs-under-budget',
    hoursOver: 'dashboard:hrs-over-budget',
    within: 'dashboard:projected-within-budget',
    over: 'dashboard:projected-over-budget',
    byDay: 'dashboard:schedule-vs-budget-by-day',
    effectiveness: 'dashboard:labor-budget-effectiveness',
  },
  guidance: {
    hours: 'dashboard:guidance-hrs',
    hoursUnder: 'dashboard:hrs-under-guidance',
    hoursOver: 'dashboard:hrs-over-guidance',
    within: 'dashboard:projected-within-guidance',
    over: 'dashboard:projected-over-guidance',
    byDay: 'dashboard:schedule-vs-guidance-by-day',
    effectiveness: 'dashboard:labor-guidance-effectiveness',
  },
  other: {
    hours: '',
    hoursUnder: 'dashboard:hrs-under-x',
    hoursOver: 'dashboard:hrs-over-x',
    within: 'dashboard:projected-within-x',
    over: 'dashboard:projected-over-x',
    byDay: 'dashboard:schedule-vs-x-by-day',
    effectiveness: 'dashboard:labor-forecast-effectiveness',
  },
};

/** Gives the texts about a budget, which the enterprise may call guidance, or by a word of its own. */
export function useBudgetTexts(guidanceLabel: string) {
  const { t } = useTexts('dashboard');
  const name = guidanceLabel.toLowerCase();
  // Case doesn't matter here: 'Budget' and 'GUIDANCE' find their own sets, while 'Labor Plan' gets
  // the one called other.
  const texts = TEXTS[name === 'budget' || name === 'guidance' ? name : 'other'];
  // Where the set has no key for a text, the label itself is the text, in the case it came in.
  return (text: keyof typeof texts, count?: number) =>
    texts[text] ? t(texts[text], { count, guidanceLabel }) : guidanceLabel;
}
