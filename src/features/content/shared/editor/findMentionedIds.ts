/** The people whom a stored text mentions, each once. */
export const findMentionedIds = (html: string) => [
  ...new Set([...html.matchAll(/\sdata-value="([^"]*)"/g)].map(([, id = '']) => id)),
];
