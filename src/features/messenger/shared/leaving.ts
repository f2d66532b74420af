import { createContext, useContext } from 'react';

/** Goes on at once, where no list beside a form could take somebody away from it. */
export const LeavingContext = createContext((goOn: () => void) => goOn());

/** Gives the function that goes on: at once, or after a question when what somebody is writing would be lost. */
export const useLeaving = () => useContext(LeavingContext);
