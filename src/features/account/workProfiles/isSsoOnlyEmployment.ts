import type { Employment } from '../../../core/session/sessionRecords';

/** Whether the employer signs its people in itself, and this person isn't signed in there. */
export const isSsoOnlyEmployment = ({ sessionId, ssoConfig }: Employment) => !sessionId && Boolean(ssoConfig);
