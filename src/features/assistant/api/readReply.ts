import type { CopilotReply } from './copilotRecords';

/** What only passes through: the server or the app gets it back as it came. */
const PASSED_ON = ['attributes', 'value'];

/** A record of the assistant. Null is missing in it, however deep: whoever reads it need not ask. */
export function readReply(record?: CopilotReply | null): CopilotReply | undefined {
  if (!record) return undefined;
  const { response, ...reply } = dropNulls(record);
  // An answer to "How many?" may be a number.
  return response === undefined ? reply : { ...reply, response: String(response) };
}

function dropNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter(isPresent).map(dropNulls) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(
    ([name, field]) => isPresent(field) || PASSED_ON.includes(name),
  );
  return Object.fromEntries(
    fields.map(([name, field]) => [name, PASSED_ON.includes(name) ? field : dropNulls(field)]),
  ) as Value;
}

const isPresent = (value: unknown) => value !== null;
