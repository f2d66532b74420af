/*
 * Checks the sums and labels of the dashboard reports on cells that may be numbers, texts or
 * missing.
 */
import { expect, test } from 'vitest';
import { pickBudgetLabel, sumColumn, sumRows, toPastTense } from './kpiReport';

test('sums pass over missing cells and texts', () => {
  // The empty row and the dash count as 0, and the sum is negated: 0 - 1 - 3 = -4.
  expect(sumColumn([[1], [], ['-'], [3]], 0)).toBe(-4);
  expect(sumRows(['Harbour', 2, 1], ['Harbour', 3, 'No'])).toEqual(['Harbour', 5, 'No']);
  expect(sumRows(undefined, [2])).toEqual([2]);
});

test('only budget and guidance have texts of their own', () => {
  expect([toPastTense('Budget'), toPastTense('Guidance')]).toEqual(['budgeted', 'guidance']);
  expect([pickBudgetLabel('Guidance', 'own'), pickBudgetLabel('Forecast', 'own')]).toEqual([
    'own',
    'Forecast',
  ]);
});
