import type { AttestationConfig } from '../../../src/features/timekeeping/api/settingsCalls';
import type { HistoryEvent } from '../../../src/features/timesheet/api/historyRecords';

const config: AttestationConfig = {
  enableTimeAttestation: true,
  timesheetPendingAttestationCutOffPeriod: 14,
  legalDisclaimerMessage:
    'By attesting you confirm that the hours shown are complete, that you took your breaks, and that you were not asked to work off the clock.',
};

/** How people attest their days, and what they have said of each timesheet. */
export const attestations = {
  config,
  /** The shift lead Priya attests all her days with one tap. */
  configs: {
    'member-3': {
      ...config,
      enableAutoAttestation: true,
      autoAttestationLegalTextMessage: config.legalDisclaimerMessage,
      autoAttestationButtonTextMessage: 'Attest all',
    },
  } as Record<string, AttestationConfig | undefined>,
  /** By timesheet id. */
  answers: {} as Record<string, 'Confirm' | 'Decline' | undefined>,
  /** What people have done to a timesheet, by its id. */
  history: {} as Record<string, HistoryEvent[] | undefined>,
};
