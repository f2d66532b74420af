import type { ChangeEvent, ReactNode } from 'react';
import { useSearch } from './useSearch';

interface CallGroupsProps {
  searchLabel: string;
  groups: { title: string; calls: { text: string; row: ReactNode }[] }[];
}

/** Groups of things to call, and a field to find one by its text or its group. */
export function CallGroups({ searchLabel, groups }: CallGroupsProps) {
  const { searchField, isWanted } = useSearch(searchLabel);
  return (
    <div className="calls">
      {searchField}
      {groups.map(({ title, calls }) => {
        const wanted = isWanted(title) ? calls : calls.filter(({ text }) => isWanted(text));
        return (
          wanted.length > 0 && (
            <div key={title}>
              <h3>{title}</h3>
              {wanted.map(({ row }) => row)}
            </div>
          )
        );
      })}
    </div>
  );
}

interface CallRowProps {
  name: string;
  /** JSON values with commas between them. Without any there is no field. */
  args?: string;
  call: (args: string) => void;
}

export function CallRow({ name, args, call }: CallRowProps) {
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        call(String(new FormData(event.currentTarget).get('args') ?? ''));
      }}
    >
      <button type="submit">{name}</button>
      {args && (
        <input name="args" aria-label={`Arguments of ${name}`} defaultValue={args} onChange={checkJson} />
      )}
    </form>
  );
}

/** The browser then says so at the field, and makes no call. */
function checkJson({ target }: ChangeEvent<HTMLInputElement>) {
  try {
    JSON.parse(`[${target.value}]`);
    target.setCustomValidity('');
  } catch (error) {
    target.setCustomValidity(String(error));
  }
}
