/*
 * Defines the calls that explain and check formulas, and passes the API to joinStore as soon as
 * the module is imported. The session and chat calls carry the topic in a copilotTopic header, and
 * their answers come back untyped and unchanged. The function list and the validation are cut down
 * to plain arrays instead, which are empty when an answer has no records.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';

interface FormulaSession {
  copilotSessionId: string;
  topic: CopilotTopic;
}

interface FormulaQuestion {
  copilotTopic: CopilotTopic;
  /**
   * Spelled like the query parameter, so it passes through by shorthand; the copilotSessionId of a
   * session has to be renamed on its way.
   */
  coPilotSessionId: string;
  requestId: string;
  formula: unknown;
}

/** The assistant that explains formulas, and what formulas are made of. */
export const formulaExplainApi = createApi({
  reducerPath: 'formulaExplainApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    createCopilotSession: build.mutation<unknown, { topic: CopilotTopic; [field: string]: unknown }>({
      query: (context) => ({
        url: '/copilot/createSession',
        method: 'POST',
        body: { context },
        headers: { copilotTopic: context.topic },
      }),
    }),
    deleteCopilotSession: build.mutation<unknown, FormulaSession>({
      query: ({ copilotSessionId, topic }) => ({
        url: '/copilot/deleteSession',
        method: 'POST',
        params: { coPilotSessionId: copilotSessionId },
        headers: { copilotTopic: topic },
      }),
    }),
    formulaExplain: build.mutation<unknown, FormulaQuestion>({
      query: ({ copilotTopic, coPilotSessionId, requestId, formula }) => ({
        url: '/copilot/chat',
        method: 'POST',
        params: { coPilotSessionId, requestId },
        body: formula,
        headers: { copilotTopic },
      }),
    }),
    /** The functions of a registry, or those behind an address of their own. */
    formulaFunctions: build.query<unknown[], { functionsUrl?: string; registryName?: string }>({
      // An empty functionsUrl counts as none, because || and not ?? picks the address.
      query: ({ functionsUrl, registryName }) =>
        functionsUrl || { url: '/formula/getFormulas', params: { formulaRegistries: registryName } },
      // With an address, the records themselves are the list. From a registry only the first
      // record counts: [{ formulas: ['SUM'] }] becomes ['SUM']. This must test functionsUrl just
      // as the query does, or the wrong shape gets unwrapped.
      transformResponse: (answer: { records?: unknown[] }, _, { functionsUrl }) => {
        const records = answer.records ?? [];
        return functionsUrl ? records : ((records[0] as { formulas?: unknown[] })?.formulas ?? []);
      },
    }),
    /** What is wrong with a formula; an empty list when nothing is. */
    validateFormula: build.mutation<
      { isValid: false; message: unknown }[],
      { validateUrl: string; formula: string }
    >({
      query: ({ validateUrl, formula }) => ({
        url: validateUrl,
        method: 'POST',
        body: formula,
        headers: { 'Content-type': 'text/plain' },
      }),
      // Each record becomes the message of one entry, unchanged.
      transformResponse: (answer: { records?: unknown[] }) =>
        (answer.records ?? []).map((message) => ({ isValid: false, message })),
    }),
  }),
});
joinStore(formulaExplainApi);
