/** Whether a text holds what somebody is looking for, in capitals or not, with accents or without. */
export const matchesSearch = (text: string, search: string) => simplify(text).includes(simplify(search));

const simplify = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').trim().toLowerCase();
