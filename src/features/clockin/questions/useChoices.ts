import { useEffect, useRef, useState } from 'react';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';

/**
 * What somebody has chosen on a screen. A host that asks before it closes the screen hears whether it would be lost.
 */
export function useChoices<Choices extends object>(initial: Choices) {
  const [first] = useState(initial);
  const [choices, setChoices] = useState(initial);
  const isDirty = useRef(false);
  useUnmountAnswer(isDirty);
  useEffect(() => {
    isDirty.current = !isDeepEqual(first, choices);
  }, [first, choices]);
  return [choices, (change: Partial<Choices>) => setChoices({ ...choices, ...change })] as const;
}
