import { createContext, useContext, useLayoutEffect } from 'react';

export const FirstContentContext = createContext(() => {});

/** Stands beside whatever a person can see first: what the page showed while it was loading then goes. */
export function FirstContent() {
  useLayoutEffect(useContext(FirstContentContext), []);
  return null;
}
