import { moment } from './moment';

/** The start of a day that the server names by its year and its number in that year. */
export const dateOfDay = (year: number, dayOfTheYear: number) => moment([year]).dayOfYear(dayOfTheYear);
