/** Returns every key to its initial state. */
export const RESET_ACTION = 'RESET_ACTION';

/** Removes what is stored for the next screen. The store itself stays as it is. */
export const PURGE_ACTION = 'PURGE_ACTION';
