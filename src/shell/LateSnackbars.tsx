import styled from '@emotion/styled';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { failAfter } from '../core/platform/failAfter';
import { onWaitingSnackbar, takeWaitingText } from '../ui/feedback/showSnackbar';

/** By then a slow phone has drawn what the screen shows first. */
const PRELOAD_MS = 3000;
/** After so long without the code, a message shows as plain text, and stays for the same time. */
const PLAIN_MS = 5000;

/**
 * Loads the code for messages soon after the screen, or with the first message. When the signal is lost before that,
 * people still read the message, as plain text.
 */
export function LateSnackbars() {
  const [Service, setService] = useState<ComponentType>();
  const [plainText, setPlainText] = useState<ReactNode>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const load = () =>
      failAfter(PLAIN_MS, import('./SnackbarService')).then(
        ({ SnackbarService }) => setService(() => SnackbarService),
        () => {
          const text = takeWaitingText();
          if (!text) return;
          setPlainText(text);
          startAfter(PLAIN_MS);
        },
      );
    function startAfter(pauseMs: number) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        setPlainText(undefined);
        load();
      }, pauseMs);
    }
    startAfter(PRELOAD_MS);
    const stopWaiting = onWaitingSnackbar(load);
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, []);
  return Service ? <Service /> : plainText && <Plain role="alert">{plainText}</Plain>;
}

const Plain = styled.div(({ theme }) => ({
  fontFamily: theme.fontFamilies.primary,
  position: 'fixed',
  inset: '20px 20px auto',
  zIndex: theme.zIndex.snackbar,
  maxWidth: 480,
  marginInline: 'auto',
  padding: 16,
  borderRadius: 4,
  background: '#313131',
  color: '#fff',
  fontSize: '0.875rem',
}));
