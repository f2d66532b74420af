import type { ComponentType } from 'react';

const files = import.meta.glob<Record<string, ComponentType>>(['./exhibits/*.tsx', '!./exhibits/Row.tsx'], {
  eager: true,
  import: 'exhibits',
});

/** Every widget by its name. A new one stands in a file of its feature, and needs no line here. */
export const exhibits: Record<string, ComponentType> = Object.assign({}, ...Object.values(files));
