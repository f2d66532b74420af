import { Children, isValidElement, type ReactNode } from 'react';

interface ValueCaseProps {
  value: unknown;
  children: ReactNode;
}

/** Shows the first `ValueCase` of its children that has the same value, or nothing. */
export function ValueSwitch({ value, children }: ValueCaseProps) {
  const cases = Children.toArray(children).filter((child) => isValidElement<ValueCaseProps>(child));
  return cases.find(({ props }) => props.value === value)?.props.children;
}

/** Shows only inside a `ValueSwitch`. */
export function ValueCase(_: ValueCaseProps) {
  return null;
}
