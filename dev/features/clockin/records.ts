export const clockinRecords = {};
