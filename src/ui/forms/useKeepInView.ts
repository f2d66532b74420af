import { type RefObject, useContext, useEffect } from 'react';
import { ConnectionNoticesContext } from '../feedback/ConnectionNotice';

/**
 * Whatever somebody has filled in stays in view when the connection is lost. `useUnmountAnswer`, `useDraft` and the
 * forms that are made with them see to it already.
 */
export function useKeepInView(isFilled: RefObject<boolean>) {
  const { keepInView } = useContext(ConnectionNoticesContext);
  useEffect(() => keepInView(isFilled), [keepInView, isFilled]);
}
