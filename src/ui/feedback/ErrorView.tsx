/*
 * Shows an error and, while `reload` runs, a loader in its place. A reload starts from the button
 * or, through `useAfterAppError`, once another error has been dealt with. While a reload is
 * possible, the view also passes a cut connection on to the app context.
 */
import styled from '@emotion/styled';
import { type ReactNode, useEffect, useState } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import { useAfterAppError } from '../../core/session/useAfterAppError';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { WarningIcon } from '../icons/WarningIcon';
import { Loader } from './Loader';

interface ErrorViewProps {
  /** Without a message it says that something went wrong. */
  message?: ReactNode;
  /** A loader shows until the returned promise settles, or for good when there is none (the page reloads). */
  reload?: () => unknown;
  /**
   * Hides the button only: `reload` can still run through `useAfterAppError`.
   */
  showRefreshButton?: boolean;
  errorMessageForConsole?: string;
  /**
   * A number means pixels. Without a height, the view gets a margin above and below instead: 160px
   * in a window 640px high, and never more than 200px.
   */
  height?: number | string;
  flexDirection?: 'column' | 'row';
}

export function ErrorView({
  message,
  reload,
  showRefreshButton = true,
  errorMessageForConsole,
  height,
  flexDirection = 'column',
}: ErrorViewProps) {
  const { t } = useTexts('global');
  const [isReloading, setIsReloading] = useState(false);

  useEffect(() => {
    if (errorMessageForConsole) console.error(errorMessageForConsole);
  }, [errorMessageForConsole]);

  async function refresh() {
    setIsReloading(true);
    const reloading = reload?.();
    // Only a real `Promise` counts. For any other result the loader stays, as nothing tells when
    // the reload ends.
    if (!(reloading instanceof Promise)) return;
    // A failed reload ends the loader as well, so the message and its button come back for another
    // try.
    await reloading.catch(() => undefined);
    setIsReloading(false);
  }

  const { isCutOff, noteLostCall } = useAppContext();
  // False during a reload, so that `useAfterAppError` can't start a second one. After a failed
  // reload it turns true again, which runs the effect below once more: a connection that is still
  // cut off is then noted again.
  const canReload = Boolean(reload) && !isReloading;
  useEffect(() => {
    // A call that failed quietly has told nobody.
    if (canReload && isCutOff?.()) noteLostCall();
  }, [canReload, isCutOff, noteLostCall]);

  // Another error may have covered this view: whoever has refreshed that one means both.
  useAfterAppError(() => canReload && refresh());

  return (
    <Area
      role="alert"
      style={{ flexDirection, ...(height ? { minHeight: height } : { marginBlock: 'min(200px, 25vh)' }) }}
    >
      {isReloading ? (
        <Loader blocking={false} />
      ) : (
        <>
          <ErrorMark size={40} />
          <Message isRow={flexDirection === 'row'}>{message || t('something-went-wrong')}</Message>
          {showRefreshButton && <RefreshLink onClick={refresh}>{t('refresh.refresh')}</RefreshLink>}
        </>
      )}
    </Area>
  );
}

const Area = styled.div(({ theme }) => ({ ...theme.flexCenter, marginInline: 'auto', textAlign: 'center' }));

const ErrorMark = styled(WarningIcon)(({ theme }) => ({ color: theme.colors.error }));

const Message = styled.div<{ isRow: boolean }>(({ theme, isRow }) => ({
  color: theme.colors.darkTitle,
  fontSize: '1rem',
  margin: isRow ? 0 : '20px 0 40px',
}));

const RefreshLink = styled(PlainButton)(({ theme }) => ({
  minHeight: 44,
  padding: 8,
  color: theme.colors.primary,
  fontSize: '0.875rem',
}));
