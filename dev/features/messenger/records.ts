export const messengerRecords = {};
