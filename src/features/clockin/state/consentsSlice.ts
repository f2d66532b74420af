import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import { clearAnswers } from './clearAnswers';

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

/** Somebody who is asked again, after a punch that failed, has only their last answer counted. */
export const replaceConsent = (consents: ConsentRecord[], latest: ConsentRecord) => [
  ...consents.filter(({ type }) => type !== latest.type),
  latest,
];

const set = fieldSetter<ConsentsState>();

const consentsSlice = createSlice({
  name: 'Consents',
  reducerPath: 'consents',
  initialState,
  reducers: {
    SetScheduleChangeConsentData: set('scheduleChangeConsentData'),
    SetClopeningConsentData: set('clopeningConsentData'),
    AddConsent(state, { payload }: PayloadAction<ConsentRecord>) {
      state.consents = replaceConsent(state.consents, payload);
    },
  },
  extraReducers: (builder) => builder.addCase(clearAnswers, () => initialState),
});

export const selectConsents = joinStore(consentsSlice);

export const {
  SetScheduleChangeConsentData: setScheduleChangeConsentData,
  SetClopeningConsentData: setClopeningConsentData,
  AddConsent: addConsent,
} = consentsSlice.actions;
