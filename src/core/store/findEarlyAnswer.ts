import { getApiBase } from '../rest/apiBase';
import { readEarlyAnswer } from '../rest/earlyAnswers';
import { applyHeaders } from '../rest/sessionHeaders';
import { buildAppHeaders } from './buildAppHeaders';
import type { RootState } from './rootState';

/** What the early answer to a GET says in this session, if it is there: a screen then draws once instead of twice. */
export const findEarlyAnswer = <Answer>(path: string, app: RootState['app']) =>
  readEarlyAnswer(getApiBase(app) + path, applyHeaders(buildAppHeaders(app))) as Answer | undefined;
