import type { ApiClient } from '../rest/ApiClient';
import type { LoginResponse } from './sessionRecords';

/** Asks who the client's session belongs to. */
export const relogin = (api: ApiClient) => api.get<LoginResponse>('authentication/relogin');
