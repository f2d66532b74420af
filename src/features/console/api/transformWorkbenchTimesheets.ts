/*
 * Flattens the server's nested answer to a search into table rows and adds what the pager shows.
 * Each entry goes through `buildRow`, which fills gaps with 0 or an empty text so that the table
 * needs no checks; only the parts of the date may stay undefined. The page and its size come from
 * the request, the totals from the answer.
 */
import { readRecords } from '../../../core/rest/readRecords';
import type { WorkbenchPagination, WorkbenchSearchParams } from '../state/taWorkbenchSlice';
import type {
  WorkbenchEntry,
  WorkbenchResult,
  WorkbenchRow,
  WorkbenchSearchAnswer,
} from './workbenchRecords';

/** An answer to a search as rows of the workbench's table. */
export function transformWorkbenchTimesheets(
  answer: WorkbenchSearchAnswer,
  { page, size }: Pick<WorkbenchSearchParams, 'page' | 'size'>,
): WorkbenchResult {
  const { naturalLanguage = '', canonicalForm = '', chatId, requestId } = answer;
  const { totalPages = 0, totalRecords = 0, timesheetWorkbenchApis } = answer;
  return {
    queryData: { natural: naturalLanguage, canonical: canonicalForm },
    timesheets: readRecords(timesheetWorkbenchApis).map(buildRow),
    paginationData: buildPagination(page, size, totalPages, totalRecords),
    chatId,
    requestId,
  };
}

function buildPagination(
  page: number,
  size: number,
  totalPages: number,
  totalSize: number,
): WorkbenchPagination {
  // Pages count from 1. Page 3 of 120 records at 50 a page has 100 before it and shows `101-120`,
  // cut off by the total; without records the text is `1-0`.
  const previous = (page - 1) * size;
  return {
    totalPages,
    totalSize,
    hasNextPage: page < totalPages,
    hasPreviousPage: page > 1,
    shownItems: `${previous + 1}-${Math.min(previous + size, totalSize)}`,
  };
}

/** What the server calls the kinds of time, by their names in the table. */
const TIME_TYPES = {
  scheduled: 'scheduled',
  clocked: 'clocked',
  timeOff: 'PTO',
  regular: 'regular',
  overtime: 'OT',
  doubleOvertime: 'DT',
  holiday: 'Holiday',
  holidayOT: 'HolidayOT',
  holidayDT: 'HolidayDT',
  fixedHoliday: 'FixedHoliday',
  compensatory: 'CT',
};

function buildRow({ timesheet, workerApi, locations }: WorkbenchEntry): WorkbenchRow {
  // Extra pay is summed over all its entries, whereas other pay and the kinds of time take a
  // single entry each.
  const extraPay = readRecords(timesheet?.ExtraPay);
  const sumExtraPay = (field: 'hours' | 'minutes' | 'amount') =>
    extraPay.reduce((sum, pay) => sum + (pay[field] ?? 0), 0);
  // If a name occurs more than once, the last entry counts.
  const findOtherPay = (name: string) =>
    readRecords(timesheet?.OtherPays).findLast((pay) => pay.name === name);
  const otherPay = findOtherPay('OtherPayHours');
  // Each kind of time gives two cells: an `OT` entry of 1.5 hours and 90 minutes becomes
  // `overtimeHours` 1.5 and `overtimeMinutes` 90, with no conversion between them. The compiler
  // does not check these computed names, so the keys of `TIME_TYPES` have to match those in
  // `DurationName`.
  const times = Object.entries(TIME_TYPES).flatMap(([name, type]) => {
    const time = readRecords(timesheet?.time).findLast((each) => each.type === type);
    return [
      [`${name}Hours`, time?.hours ?? 0],
      [`${name}Minutes`, time?.minutes ?? 0],
    ];
  });
  // Further locations are ignored, and an empty list leaves this undefined.
  const [location] = readRecords(locations);
  return {
    tableData: {
      extraPayHours: sumExtraPay('hours'),
      extraPayMinutes: sumExtraPay('minutes'),
      extraPayAmount: sumExtraPay('amount'),
      otherPayHours: otherPay?.hours ?? 0,
      otherPayMinutes: otherPay?.minutes ?? 0,
      otherPayAmount: findOtherPay('OtherPayAmount')?.amount ?? 0,
      ...Object.fromEntries(times),
    },
    worker: {
      firstName: workerApi?.workerFirstName ?? '',
      lastName: workerApi?.workerLastName ?? '',
      jobTitle: workerApi?.jobTitle ?? '',
      workerId: workerApi?.workerId ?? '',
    },
    location: {
      locationName: location?.locationDisplayName ?? '',
      locationId: location?.locationId ?? '',
    },
    date: { year: timesheet?.year, dayOfTheYear: timesheet?.dayOfTheYear },
    timesheetMeta: {
      approvalStatus: timesheet?.approvalStatus ?? '',
      timesheetId: timesheet?.timesheetId ?? '',
    },
  };
}
