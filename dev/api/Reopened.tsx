import { Fragment, type ReactNode, useState } from 'react';

/** Draws its content anew at a press of "Reopen", as for somebody who leaves it and comes back. */
export function Reopened({ children }: { children: ReactNode }) {
  const [round, setRound] = useState(0);
  return (
    <>
      <button type="button" onClick={() => setRound(round + 1)}>
        Reopen
      </button>
      <Fragment key={round}>{children}</Fragment>
    </>
  );
}
