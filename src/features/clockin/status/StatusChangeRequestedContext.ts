import { createContext } from 'react';

/** True from the tap on a button until the host says that the worker's status may have changed. */
export const StatusChangeRequestedContext = createContext(false);
