import { readNumber } from '../../../core/rest/readRecords';

interface ForecastDay {
  forecastedHours?: number | null;
  idealHours?: number | null;
}

/** The forecast and the ideal hours of each day. Content that can't be read holds none. */
export function readForecast(content?: string | null) {
  try {
    const { records }: { records?: (ForecastDay | null)[] | null } = JSON.parse(content ?? '');
    return (records ?? []).map((day) => [
      readNumber(day?.forecastedHours) ?? 0,
      readNumber(day?.idealHours) ?? 0,
    ]);
  } catch {
    return [];
  }
}
