import styled from '@emotion/styled';
import { createContext, type RefObject, useContext, useEffect, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { WarningIcon } from '../icons/WarningIcon';
import { SizedSpinner } from './SizedSpinner';

interface ConnectionNotices {
  isOffline: boolean;
  refresh: () => Promise<void>;
  /** Keeps a lost connection from covering the screen, until the returned function is called. */
  keepUncovered: () => () => void;
  /** As `keepUncovered`, but only if somebody has filled something in by then. They get a short message instead. */
  keepInView: (isFilled: RefObject<boolean>) => () => void;
}

/** Provided by the shell, which covers the screen when no notice on it says that the connection is gone. */
export const ConnectionNoticesContext = createContext<ConnectionNotices>({
  isOffline: false,
  refresh: async () => {},
  keepUncovered: () => () => {},
  keepInView: () => () => {},
});

/** Whether the connection is gone. A `ConnectionNotice` says so already: another message would only repeat it. */
export const useIsOffline = () => useContext(ConnectionNoticesContext).isOffline;

/**
 * Goes above content that is worth reading without a connection: a lost connection then shows here, and doesn't cover
 * the screen. Draw it only when there is content.
 */
export function ConnectionNotice() {
  const { t } = useTexts('global');
  const { isOffline, refresh, keepUncovered } = useContext(ConnectionNoticesContext);
  const [isRefreshing, setIsRefreshing] = useState(false);
  useEffect(keepUncovered, [keepUncovered]);
  if (!isOffline) return null;

  async function tryAgain() {
    setIsRefreshing(true);
    await refresh().catch(() => {});
    setIsRefreshing(false);
  }
  return (
    <Strip role="alert">
      <WarningIcon size={20} />
      <Message>{t('please-check-your-internet-connection-and-try-again')}</Message>
      <Refresh onClick={tryAgain} disabled={isRefreshing}>
        {isRefreshing ? <SizedSpinner size="small" /> : t('refresh.refresh')}
      </Refresh>
    </Strip>
  );
}

const Strip = styled.div(({ theme }) => ({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  // In a card, the notice has the card's round corners.
  borderStartStartRadius: 'inherit',
  borderStartEndRadius: 'inherit',
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  paddingInline: 12,
  background: '#fff3e0',
  color: theme.colors.textMain,
  fontSize: '0.875rem',
  '& svg': { color: theme.colors.error },
}));

const Message = styled.span({ flex: 1, paddingBlock: 12 });

const Refresh = styled(PlainButton)(({ theme }) => ({
  marginInlineStart: 'auto',
  minWidth: 44,
  minHeight: 44,
  padding: 8,
  color: theme.colors.primary,
}));
