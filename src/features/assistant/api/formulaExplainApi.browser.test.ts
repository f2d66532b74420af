/*
 * Loads the functions once by an address of their own and once by a registry name, and compares
 * how the endpoint unwraps the two answers.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { formulaExplainApi } from './formulaExplainApi';

test.each([
  { source: { functionsUrl: '/formula/mine' }, functions: [{ formulas: ['SUM'] }] },
  { source: { registryName: 'pay' }, functions: ['SUM'] },
])('functions come from $source', async ({ source, functions }) => {
  // Both routes give the same records, so a difference between the results comes from the
  // endpoint's transform.
  const answer = () => HttpResponse.json({ records: [{ formulas: ['SUM'] }] });
  startStandInApi().override(rest.get('formula/mine', answer), rest.get('formula/getFormulas', answer));
  const load = formulaExplainApi.endpoints.formulaFunctions.initiate(source);
  expect((await createStore({}).dispatch(load)).data).toEqual(functions);
});
