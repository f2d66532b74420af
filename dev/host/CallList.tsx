import { CallGroups, CallRow } from './CallGroups';
import { HOST_CALLS } from './hostCalls';

interface CallListProps {
  call: (text: string, page?: string) => void;
}

/** Every global function as a button, with its arguments to edit. */
export function CallList({ call }: CallListProps) {
  const groups = HOST_CALLS.map(({ title, page, calls }) => ({
    title,
    calls: calls.map((text) => {
      const [name = '', args] = text.slice(0, -1).split(/\((.*)/s);
      const callEdited = (edited: string) => call(`${name}(${edited})`, page);
      return { text, row: <CallRow key={text} name={name} args={args} call={callEdited} /> };
    }),
  }));
  return <CallGroups searchLabel="Find a function" groups={groups} />;
}
