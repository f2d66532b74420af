import type { Employment } from '../../../core/session/sessionRecords';

/** The person's job at an enterprise. Names count as they are written. */
export const findEmployment = (employments?: Employment[] | null, enterpriseName?: string) =>
  enterpriseName ? employments?.find(({ enterprise }) => enterprise?.name === enterpriseName) : undefined;
