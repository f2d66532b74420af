import type { CopilotReply } from './copilotRecords';

/** Fields that only pass through: the server or the app gets them back as they came. */
const PASSED_ON = ['attributes', 'value'];

/** A record of the assistant without its nulls, however deep they are: the screens find missing fields only. */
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
