import type { ApiClient } from '../../../core/rest/ApiClient';
import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { LocationTAConfig } from '../shared/LocationTAConfig';
import {
  describeLocationTAConfig,
  describeLocationWorkerRoles,
  ENTERPRISE_WORKER_ROLES,
  SHIFT_OFFER_PREFERENCE,
} from './settingsPaths';

/** A work role. Records and shifts name it by its `name`. */
export interface WorkerRole {
  name: string;
  displayName?: string;
  /** A colour as CSS writes it. */
  colorCode?: string;
  workerRoleInstanceId?: string;
  allowTips?: boolean;
}

export type WorkerRolesByName = Record<string, WorkerRole>;

/** How a worker attests recorded time. Whatever the server leaves out is off. */
export interface AttestationConfig {
  /** All pending days can be attested with one tap. */
  enableAutoAttestation?: boolean;
  autoAttestationLegalTextMessage?: string;
  autoAttestationButtonTextMessage?: string;
  /** Each day can be attested or rejected. */
  enableTimeAttestation?: boolean;
  /** For how many days after a day it can be attested. */
  timesheetPendingAttestationCutOffPeriod?: number;
  legalDisclaimerMessage?: string;
  attestButtonText?: string;
  rejectButtonText?: string;
}

export async function fetchLocationTAConfig(api: ApiClient, businessId: string) {
  return readLocationTAConfig(await api.get(describeLocationTAConfig(businessId)));
}

type NumberField<Item> = {
  [Name in keyof Item]-?: NonNullable<Item[Name]> extends number ? Name : never;
}[keyof Item];

/** The rules that are numbers. Some servers send them as text, and "15" minutes and one more would be 151. */
const AMOUNTS: Record<NumberField<LocationTAConfig>, true> = {
  decimalScale: true,
  numberOfPayPeriodsToDisplay: true,
  earlyClockInTolerance: true,
  lateClockInTolerance: true,
  maxWorkDurationMinutes: true,
  missedClockoutThresholdMins: true,
  minMealDurationMins: true,
  minRestDurationMins: true,
  missMealThresholdMins: true,
  missMealMaxWaiverMins: true,
  minThresholdAddShiftMins: true,
};

const isAmount = (name: string): name is keyof typeof AMOUNTS => Object.hasOwn(AMOUNTS, name);

export function readLocationTAConfig({ records }: { records?: LocationTAConfig[] }) {
  const [rules] = readRecords(records);
  if (!rules) return { attributes: undefined };
  const attributes: LocationTAConfig = readNumbers(rules, ...Object.keys(rules).filter(isAmount));
  const { clopeningRuleOptions: clopening } = attributes;
  if (clopening) attributes.clopeningRuleOptions = readNumbers(clopening, 'clopeningMinutes');
  return { attributes };
}

export async function fetchAttestationConfig(api: ApiClient, workerId: string) {
  const path = 'v2/ta/config/attestation';
  const record = (await api.get<{ record?: AttestationConfig } | undefined>(path, { workerId }))?.record;
  return { record: record && readNumbers(record, 'timesheetPendingAttestationCutOffPeriod') };
}

export function fetchEnterpriseWorkerRoles(api: ApiClient) {
  return fetchWorkerRoles(api, ENTERPRISE_WORKER_ROLES);
}

export function fetchLocationWorkerRoles(api: ApiClient, businessId: string) {
  return fetchWorkerRoles(api, describeLocationWorkerRoles(businessId));
}

async function fetchWorkerRoles(api: ApiClient, path: string) {
  const roles = readWorkerRoles(await api.get(path));
  const entities: WorkerRolesByName = Object.fromEntries(roles.map((role) => [role.name, role]));
  return { entities };
}

/** A role without a `displayName` shows under its `name`. */
export const readWorkerRoles = ({ records }: { records?: WorkerRole[] }) =>
  readRecords(records).map((role) => ({ ...role, displayName: role.displayName ?? role.name }));

/** The preferences of the location by their names: one says whether it shows pay. */
export async function fetchShiftOfferPreference(api: ApiClient) {
  return readShiftOfferPreference(await api.get(SHIFT_OFFER_PREFERENCE));
}

interface ShiftOfferPreferenceAnswer {
  shiftOfferPreference?: Record<string, unknown>;
}

export const readShiftOfferPreference = ({ shiftOfferPreference }: ShiftOfferPreferenceAnswer) => ({
  dictionary: shiftOfferPreference ?? {},
});
