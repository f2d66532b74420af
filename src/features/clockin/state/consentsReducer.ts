import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { clearAnswers } from './clearAnswers';

declare module '../../../core/store/rootState' {
  interface RootState {
    consents: ConsentsState;
  }
}

/** `ClockAdd`: worked longer than scheduled. `ClockReduce`: shorter. `Clopening`: closed late, opens early. */
export type ConsentType = 'ClockAdd' | 'ClockReduce' | 'Clopening';

/** A worker's answer to one question of consent. */
export interface ConsentRecord {
  action: 'Confirm' | 'Decline';
  dayOfTheYear: number;
  /** Absent for clopening. */
  initiatorType?: 'EmployeeInitiated' | 'EmployerInitiated';
  type: ConsentType;
  workerId: string;
  year: number;
  /** The punch that the answer belongs to, once that is stored. */
  clockRecordId?: string | null;
}

export interface ScheduleChangeConsentData {
  minThresholdAddShiftMins?: number;
  showConfirmation: boolean;
  type: 'ClockAdd' | 'ClockReduce';
}

export interface ClopeningConsentData {
  clopeningMinutes: number;
}

/** What is gathered during one clock action. Data that ask for a consent are empty when none is needed. */
interface ConsentsState {
  scheduleChangeConsentData: Partial<ScheduleChangeConsentData>;
  clopeningConsentData: Partial<ClopeningConsentData>;
  consents: ConsentRecord[];
}

const initialState: ConsentsState = {
  scheduleChangeConsentData: {},
  clopeningConsentData: {},
  consents: [],
};

export const setScheduleChangeConsentData = createAction<ScheduleChangeConsentData>(
  'Consents/SetScheduleChangeConsentData',
);
export const setClopeningConsentData = createAction<ClopeningConsentData>('Consents/SetClopeningConsentData');
export const addConsent = createAction<ConsentRecord>('Consents/AddConsent');

/** Who is asked again, after a punch that failed, has only their last answer counted. */
export const replaceConsent = (consents: ConsentRecord[], latest: ConsentRecord) => [
  ...consents.filter(({ type }) => type !== latest.type),
  latest,
];

const set = fieldSetter<ConsentsState>();

export const consentsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setScheduleChangeConsentData, set('scheduleChangeConsentData'))
    .addCase(setClopeningConsentData, set('clopeningConsentData'))
    .addCase(addConsent, (state, { payload }) => {
      state.consents = replaceConsent(state.consents, payload);
    })
    .addCase(clearAnswers, () => initialState),
);
