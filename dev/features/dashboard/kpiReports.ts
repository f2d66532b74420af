const LOCATIONS = ['Pier Street', 'Sunset Avenue', 'Rheinufer'];
const HOUR_MS = 60 * 60_000;

const HOURS_COLUMNS = [
  'Location',
  'Region',
  'Day',
  'Week',
  'Budget Hrs',
  'Published Hrs',
  'Clocked Hrs',
  'Budget Variance',
];
/** Scheduled over budgeted hours, from the first day of the week on. */
const SURPLUS = [2, -4, 1, 3, -2, 6, -3.5];

/** The hours of every day and location of the week that starts at this moment. */
export function reportHours(startDay: string) {
  const reportData = LOCATIONS.flatMap((location, place) =>
    SURPLUS.map((surplus, day) => {
      const budget = 32 + 6 * ((day + place) % 3) - 8 * place;
      return [
        location,
        'Coast',
        toDay(startDay, day),
        'week',
        budget,
        budget + surplus,
        budget + surplus / 2,
        surplus,
      ];
    }),
  );
  return {
    headerIds: HOURS_COLUMNS,
    reportData,
    reportWeekData: reportData,
    lastUpdatedTime: Date.now() - 5 * 60_000,
  };
}

/** The date of a day of the week. Counted to its noon, which is on that date in UTC, too. */
const toDay = (startDay: string, day: number) =>
  new Date(Date.parse(startDay) + (24 * day + 12) * HOUR_MS).toISOString().slice(0, 10);

export const complianceReport = {
  headerIds: [
    'Location',
    'Region',
    'Day',
    'Week',
    'Worker',
    'Overtime',
    'Clopening',
    'Missed Meal',
    'Extra Hours',
    'Total Violations',
  ],
  reportData: [
    ['Pier Street', 'Coast', '2027-01-04', 'week', 'Luis', 'Yes', 'No', 0, 1.5, 1],
    ['Pier Street', 'Coast', '2027-01-05', 'week', 'Noa', 'No', 'No', 2, 1, 2],
    ['Rheinufer', 'Coast', '2027-01-05', 'week', 'Jonas', 'No', 'No', 0, 0, 0],
  ],
  extraData: { weekOvertimeMinutes: [['Sunset Avenue', 90]] },
};

/** The product counts approvals hour by hour over three days. */
export const approvals = LOCATIONS.map((_, place) => ({
  hourlyCount: Array.from({ length: 72 }, (_hour, hour) =>
    Math.min(14, Math.round((hour + 6 * place) / 3.8)),
  ),
  totalTimesheets: 16,
}));

export const laborForecast = JSON.stringify({
  records: SURPLUS.map((surplus, day) => ({
    forecastedHours: 80 + 4 * day + surplus,
    idealHours: 82 + 3 * day,
  })),
});
