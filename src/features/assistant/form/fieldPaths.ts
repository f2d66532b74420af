type Values = Record<string, unknown>;

/** The form library takes a name with a dot for a path: "meal.note" would become the note of a meal. */
export const toPath = (name: string) =>
  encodeURIComponent(name).replace(/[.']/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`);

/** Values by the names that the server gives its fields, as the form holds them, and back. */
export const toPaths = (values: Values) => renameFields(values, toPath);
export const fromPaths = (values: Values) => renameFields(values, decodeURIComponent);

const renameFields = (values: Values, rename: (name: string) => string): Values =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [rename(name), value]));
