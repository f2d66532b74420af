import type { WorkbenchPagination } from '../state/taWorkbenchSlice';

export interface WorkbenchSearchAnswer {
  canonicalForm?: string;
  naturalLanguage?: string;
  timesheetWorkbenchApis?: WorkbenchEntry[] | null;
  totalPages?: number;
  totalRecords?: number;
  chatId?: string;
  requestId?: string;
}

export interface WorkbenchEntry {
  timesheet?: {
    year?: number;
    dayOfTheYear?: number;
    timesheetId?: string;
    approvalStatus?: string;
    time?: (Duration & { type: string })[] | null;
    ExtraPay?: Pay[] | null;
    OtherPays?: (Pay & { name: string })[] | null;
  };
  workerApi?: { workerId?: string; workerFirstName?: string; workerLastName?: string; jobTitle?: string };
  locations?: { locationId?: string; locationDisplayName?: string }[] | null;
}

interface Duration {
  hours?: number;
  minutes?: number;
}

interface Pay extends Duration {
  amount?: number;
}

type DurationName =
  | 'extraPay'
  | 'otherPay'
  | 'scheduled'
  | 'clocked'
  | 'timeOff'
  | 'regular'
  | 'overtime'
  | 'doubleOvertime'
  | 'holiday'
  | 'holidayOT'
  | 'holidayDT'
  | 'fixedHoliday'
  | 'compensatory';

/** One row of the workbench's table. Numbers that are missing are 0, texts are empty. */
export interface WorkbenchRow {
  tableData: Record<`${DurationName}${'Hours' | 'Minutes'}` | 'extraPayAmount' | 'otherPayAmount', number>;
  worker: { firstName: string; lastName: string; jobTitle: string; workerId: string };
  /** The first one of the timesheet. */
  location: { locationName: string; locationId: string };
  date: { year?: number; dayOfTheYear?: number };
  timesheetMeta: { approvalStatus: string; timesheetId: string };
}

/** How the server has understood the search: in plain words and as a formula. */
export interface WorkbenchQueryData {
  natural: string;
  canonical: string;
}

export interface WorkbenchResult {
  queryData: WorkbenchQueryData;
  timesheets: WorkbenchRow[];
  paginationData: WorkbenchPagination;
  chatId?: string;
  requestId?: string;
}

export interface WorkbenchFailure {
  errorMessage: string;
  /** This and the next two are there if the server has understood the search all the same. */
  queryData?: WorkbenchQueryData;
  chatId?: string;
  requestId?: string;
}
