/*
 * Shows links to the terms and the privacy policy, each in a new tab, and a mail link that is left
 * out when no support address is set.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { SUPPORT_EMAIL } from '../context/supportEmail';

/** Leads to pages of the console. */
export function AuthPageFooter() {
  const { t } = useTexts('global');
  return (
    <Footer>
      <a href="#/legal/tos" target="_blank" rel="noopener">
        {t('footer.terms')}
      </a>
      <a href="#/legal/privacy-policy" target="_blank" rel="noopener">
        {t('footer.privacy')}
      </a>
      {SUPPORT_EMAIL && <a href={`mailto:${SUPPORT_EMAIL}`}>{t('footer.contact')}</a>}
    </Footer>
  );
}

/**
 * Hidden until the card layout applies, so a phone shows none of the links.
 */
const Footer = styled.footer(({ theme }) => ({
  display: 'none',
  [`@media ${theme.themeDevices.card}`]: { display: 'flex', flexWrap: 'wrap', gap: 24 },
  a: { color: theme.colors.title, fontSize: '0.75rem' },
}));
