import { createContext, useContext, useLayoutEffect } from 'react';

export const FirstContentContext = createContext(() => {});

/** Draw this beside whatever people can see first: it removes what the page showed while it was loading. */
export function FirstContent() {
  useLayoutEffect(useContext(FirstContentContext), []);
  return null;
}
