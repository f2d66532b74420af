import type { ChangeEvent } from 'react';
import { HOST_CALLS } from './hostCalls';
import { useSearch } from './useSearch';

interface CallListProps {
  call: (text: string, page?: string) => void;
}

/** Every global function as a button, with its arguments to edit, and a field to find one by its text or group. */
export function CallList({ call }: CallListProps) {
  const { searchField, isWanted } = useSearch('Find a function');
  return (
    <div className="calls">
      {searchField}
      {HOST_CALLS.map(({ title, page, calls }) => {
        const wanted = isWanted(title) ? calls : calls.filter(isWanted);
        return (
          wanted.length > 0 && (
            <div key={title}>
              <h3>{title}</h3>
              {wanted.map((text) => (
                <CallRow key={text} text={text} call={(edited) => call(edited, page)} />
              ))}
            </div>
          )
        );
      })}
    </div>
  );
}

function CallRow({ text, call }: { text: string; call: (edited: string) => void }) {
  const [name = '', args] = text.slice(0, -1).split(/\((.*)/s);
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        call(`${name}(${new FormData(event.currentTarget).get('args') ?? ''})`);
      }}
    >
      <button type="submit">{name}</button>
      {args && (
        <input name="args" aria-label={`Arguments of ${name}`} defaultValue={args} onChange={checkJson} />
      )}
    </form>
  );
}

/** For arguments that are no JSON, the browser shows the error at the field, and the form isn't sent. */
function checkJson({ target }: ChangeEvent<HTMLInputElement>) {
  try {
    JSON.parse(`[${target.value}]`);
    target.setCustomValidity('');
  } catch (error) {
    target.setCustomValidity(String(error));
  }
}
