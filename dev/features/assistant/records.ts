/**
 * An empty object: the assistant adds no records of its own.
 */
export const assistantRecords = {};
