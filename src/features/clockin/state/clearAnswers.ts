import { createAction } from '@reduxjs/toolkit';

/** Forgets what was answered on the way to a punch: the consents, the waived meal and the answers that wait for it. */
export const clearAnswers = createAction('ClockIn/ClearAnswers');
