import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronLeftIcon } from '../../../ui/icons/ChevronIcons';
import { profileBackground } from '../../person/shared/profileBackground';
import { useEnterpriseProfile } from '../context/LoginStateContext';
import { type AsideType, AuthPageAside } from './AuthPageAside';
import { AuthPageFooter } from './AuthPageFooter';
import { AuthPageMode } from './AuthPageMode';

interface AuthPageLayoutProps {
  children?: ReactNode;
  asideType?: AsideType;
  /** Beside a page about one thing: the address of its picture. */
  asidePicture?: string;
  /** Shows a way back on wide screens. On a phone the host has one. */
  onBack?: () => void;
  /** Takes the place of the whole card. */
  customContent?: ReactNode;
  mode?: AuthPageMode;
}

/** The frame of the sign-in pages: the bare page on a phone; on a wide screen a card over the enterprise's picture. */
export function AuthPageLayout({
  children,
  asideType = 'logo',
  asidePicture,
  onBack,
  customContent,
  mode,
}: AuthPageLayoutProps) {
  const { t } = useTexts('global');
  const isConsole = useIsConsole();
  const { splashUrl } = useEnterpriseProfile() ?? {};
  if (mode === AuthPageMode.EMBEDDED) return <EmbeddedCard>{children}</EmbeddedCard>;
  return (
    <Page splashUrl={splashUrl}>
      {onBack && (
        <BackButton onClick={onBack}>
          <ChevronLeftIcon color="currentColor" />
          {t('back')}
        </BackButton>
      )}
      {customContent ?? (
        <Card isLarge={asideType === 'small'}>
          <AuthPageAside type={asideType} picture={asidePicture} />
          <Content ref={beginAtTop}>{children}</Content>
        </Card>
      )}
      {isConsole && <AuthPageFooter />}
    </Page>
  );
}

/** A page begins at its top, wherever the one before was left. */
function beginAtTop(page: HTMLElement | null) {
  if (page) requestAnimationFrame(() => scrollTo(0, 0));
}

const Page = styled.div<{ splashUrl?: string }>(({ theme, splashUrl }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  position: 'relative',
  minHeight: ['100vh', '100dvh'],
  background: `#fff ${profileBackground}`,
  [`@media ${theme.themeDevices.card}`]: {
    justifyContent: 'space-between',
    gap: 24,
    padding: '40px 24px 16px',
    background: splashUrl
      ? `center / cover url(${JSON.stringify(splashUrl)})`
      : 'linear-gradient(160deg, #dfe5f7, #f3f6f8 60%, #ffeedd)',
  },
}));

const BackButton = styled(PlainButton)(({ theme }) => ({
  display: 'none',
  // The console has no other way back, so it shows this one in low windows, too.
  [`@media ${theme.isConsole ? theme.themeDevices.sm : theme.themeDevices.card}`]: {
    display: 'flex',
    alignItems: 'center',
    gap: 4,
    alignSelf: 'start',
    minHeight: 44,
    padding: '8px 16px 8px 8px',
    borderRadius: 8,
    background: '#fff',
    color: theme.colors.title,
    fontSize: '0.875rem',
  },
  // On very wide screens the card leaves room beside it.
  [`@media ${theme.themeDevices.xl}`]: { position: 'absolute', insetBlockStart: 24, insetInlineStart: 24 },
}));

const Card = styled.div<{ isLarge: boolean }>(({ theme, isLarge }) => ({
  display: 'flex',
  flex: 1,
  width: '100%',
  [`@media ${theme.themeDevices.card}`]: {
    flex: 'none',
    width: isLarge ? 900 : 780,
    maxWidth: '100%',
    minHeight: `min(${isLarge ? 817 : 700}px, 100dvh - 112px)`,
    marginBlock: 'auto',
    borderRadius: 12,
    overflow: 'hidden',
    background: '#fff',
    boxShadow: '0 12px 40px rgba(36, 35, 101, 0.16)',
  },
}));

const Content = styled.main({
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  minWidth: 0,
});

const EmbeddedCard = styled.div({
  display: 'flex',
  flexDirection: 'column',
  width: 632,
  maxWidth: '100%',
  containerType: 'inline-size',
});
