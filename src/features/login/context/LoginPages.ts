import type { ComponentType } from 'react';

/** Pages of the sign-in app by their paths. The code of each loads when it is first opened. */
export type LoginPages = Record<string, () => Promise<ComponentType>>;
