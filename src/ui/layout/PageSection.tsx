import { Global } from '@emotion/react';
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import type { CommunicationModule } from '../../core/messaging/consentLock';
import { OffTheClockConsentGate } from './OffTheClockConsentGate';

interface PageSectionProps {
  children: ReactNode;
  /** Leaves no room at the sides, not even on the console. */
  fullWidth?: boolean;
  /** The module that the page belongs to, when the enterprise can close it off the clock. */
  consentModule?: CommunicationModule;
  transparent?: boolean;
}

/** The scrolling frame of a page. With a `consentModule`, its content can read the messaging preferences. */
export function PageSection({ children, fullWidth, consentModule, transparent }: PageSectionProps) {
  const content = <Content isFullWidth={fullWidth}>{children}</Content>;
  return (
    <Section isTransparent={transparent}>
      <Global styles={PAGE_HEIGHT} />
      {consentModule ? (
        <OffTheClockConsentGate module={consentModule}>{content}</OffTheClockConsentGate>
      ) : (
        content
      )}
    </Section>
  );
}

/**
 * Most host pages grow with their content, but a section can only scroll in a page that has a height. `:where` lets a
 * host page that sets its own keep it.
 */
const PAGE_HEIGHT = { ':where(html, body, #app)': { height: '100%' } };

const Section = styled.section<{ isTransparent?: boolean }>(({ theme, isTransparent }) => ({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  overflow: 'auto',
  background: isTransparent ? 'transparent' : theme.colors.sectionMain,
  color: theme.colors.textMain,
}));

const Content = styled.div<{ isFullWidth?: boolean }>(({ theme, isFullWidth }) => ({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  maxWidth: 1200,
  height: '100%',
  marginInline: 'auto',
  paddingInline: theme.isConsole && !isFullWidth ? 24 : 0,
  overflow: 'auto',
}));
