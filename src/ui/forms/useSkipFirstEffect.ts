import { type DependencyList, type EffectCallback, useEffect, useRef, useState } from 'react';

/** `useEffect` for changes: it passes over the dependencies of the first render. */
export function useSkipFirstEffect(effect: EffectCallback, dependencies: DependencyList) {
  const [first] = useState(dependencies);
  const hasChanged = useRef(false);
  useEffect(() => {
    // Compared, since strict mode runs every effect twice at the start.
    hasChanged.current ||= dependencies.some((value, index) => !Object.is(value, first[index]));
    return hasChanged.current ? effect() : undefined;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  }, dependencies);
}
