import { createContext, useContext } from 'react';

/** Where nobody writes beside a list, there is nothing to ask. */
export const LeavingContext = createContext((goOn: () => void) => goOn());

/** Gives the function that goes on: at once, or after a question when what somebody is writing would be lost. */
export const useLeaving = () => useContext(LeavingContext);
