import styled from '@emotion/styled';
import { useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { isPressedByKey } from '../navigation/guardTaps';
import { touchArea } from '../theme/touchArea';

export const UNDO_TIME_TO_THINK_MS = 3500;

interface UndoSnackbarProps {
  /** Each time it turns true, the time to undo begins anew. */
  isShown: boolean;
  label: string;
  /** Runs when the time to undo is over, also after the notice or the screen has gone. */
  action: () => void;
  onActionUndone: () => void;
  /** Hides the notice. */
  close: () => void;
  timeToThink?: number;
}

/** Says what is about to happen, and lets somebody take it back for a moment. A tap elsewhere hides the notice only. */
export function UndoSnackbar({
  isShown,
  label,
  action,
  onActionUndone,
  close,
  timeToThink = UNDO_TIME_TO_THINK_MS,
}: UndoSnackbarProps) {
  const { t } = useTexts('feed');
  const notice = useRef<HTMLDivElement>(null);
  const undoButton = useRef<HTMLButtonElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasStarted = useRef(false);

  const startWindow = useEffectEvent(() => {
    const started = setTimeout(() => {
      action();
      // By now the notice may speak of the next action.
      if (timer.current === started) close();
    }, timeToThink);
    timer.current = started;
  });
  useEffect(() => {
    // No clean-up stops the timer, so an effect that React runs twice must not start it twice.
    if (isShown && !hasStarted.current) startWindow();
    hasStarted.current = isShown;
  }, [isShown]);

  const hide = useEffectEvent(({ target }: Event) => {
    if (!notice.current?.contains(target as Node)) close();
  });
  useEffect(() => {
    if (!isShown) return;
    // While capturing: otherwise the tap that has shown the notice would hide it at once.
    document.addEventListener('click', hide, { capture: true });
    return () => document.removeEventListener('click', hide, { capture: true });
  }, [isShown]);

  useEffect(() => {
    // The notice stands at the end of the page: nobody would get there by Tab in time.
    if (isShown && isPressedByKey()) undoButton.current?.focus();
  }, [isShown]);

  function undo() {
    clearTimeout(timer.current);
    onActionUndone();
    close();
  }

  if (!isShown) return null;
  return createPortal(
    <Notice ref={notice} role="alert">
      {label}
      <UndoButton ref={undoButton} onClick={undo}>
        {t('delete-post.undo')}
      </UndoButton>
    </Notice>,
    document.body,
  );
}

const Notice = styled.div(({ theme }) => ({
  position: 'fixed',
  insetInlineStart: 16,
  bottom: 'calc(16px + env(safe-area-inset-bottom))',
  zIndex: theme.zIndex.snackbar,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: 16,
  minWidth: 288,
  maxWidth: 'min(568px, 100vw - 32px)',
  padding: '4px 16px',
  borderRadius: 4,
  background: '#313131',
  boxShadow: '0 3px 5px -1px rgb(0 0 0 / 20%), 0 6px 10px rgb(0 0 0 / 14%), 0 1px 18px rgb(0 0 0 / 12%)',
  color: '#fff',
  // The notice stands outside the frame that sets the font of our screens on the console.
  fontFamily: theme.fontFamilies.primary,
  fontSize: '0.875rem',
}));

const UndoButton = styled(PlainButton)({
  ...touchArea,
  minHeight: 44,
  paddingInline: 8,
  marginInline: 'auto -8px',
  fontWeight: 'bold',
  '&:focus-visible': { outlineColor: 'currentColor' },
});
