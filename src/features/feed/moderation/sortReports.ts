export type ModerationSortField = 'reportStatus' | 'reportCount' | 'type' | 'reportCreatedDate';

/** The most important field first. */
export type ModerationSort = [ModerationSortField, 'asc' | 'desc'][];

export const DEFAULT_MODERATION_SORT: ModerationSort = [
  ['reportStatus', 'desc'],
  ['reportCount', 'desc'],
  ['type', 'desc'],
  ['reportCreatedDate', 'desc'],
];

/** The field becomes the most important one, the other way round than before. */
export function sortFirstBy(sort: ModerationSort, field: ModerationSortField): ModerationSort {
  const isAscending = sort.some(([name, direction]) => name === field && direction === 'asc');
  return [[field, isAscending ? 'desc' : 'asc'], ...sort.filter(([name]) => name !== field)];
}
