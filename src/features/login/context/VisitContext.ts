import { createContext, useContext } from 'react';

/** Somebody's stay on one page of the sign-in app, which `PageVisit` watches over. */
interface Visit {
  /** The person has left: no late answer may sign them in or out, open a page or hand them to the host. */
  isOver: () => boolean;
  /** Call it once the server has created something: what follows then counts wherever the person is. */
  makeFinal: () => void;
}

/** Outside the sign-in app, the screen around a page decides how long it lasts. */
export const VisitContext = createContext<Visit>({ isOver: () => false, makeFinal: () => {} });

export const useVisit = () => useContext(VisitContext);
