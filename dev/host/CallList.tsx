import { useState } from 'react';
import { HOST_CALLS } from './hostCalls';

interface CallListProps {
  call: (text: string, page?: string) => void;
}

/** Every global function as a button, with its arguments to edit. */
export function CallList({ call }: CallListProps) {
  const [search, setSearch] = useState('');
  const isWanted = (text: string) => text.toLowerCase().includes(search.toLowerCase());

  return (
    <div className="calls">
      <input
        type="search"
        aria-label="Find a function"
        placeholder="Find a function"
        value={search}
        onChange={(event) => setSearch(event.target.value)}
      />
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

function CallRow({ text, call }: { text: string; call: (text: string) => void }) {
  const [name, args = ''] = text.slice(0, -1).split(/\((.*)/s);
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        call(`${name}(${new FormData(event.currentTarget).get('args') ?? ''})`);
      }}
    >
      <button type="submit">{name}</button>
      {args && <input name="args" aria-label={`Arguments of ${name}`} defaultValue={args} />}
    </form>
  );
}
