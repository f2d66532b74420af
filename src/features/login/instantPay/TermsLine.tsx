/*
 * Renders one line of link text, aligned as the caller asks, that opens the terms through the
 * login app's `useOpenLink` instead of a plain anchor.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { TERMS_OF_SERVICE_URL } from '../../person/shared/instantPayPartner';
import { useOpenLink } from '../context/useOpenLink';
import { LinkIcon } from './connectIcons';

/** Leads to the terms of use, where the deployment has any. */
export function TermsLine({ textAlign }: { textAlign: 'start' | 'center' }) {
  const { t } = useTexts('onboard');
  const openLink = useOpenLink();
  // Stays below the hooks, so that they run in the same order on each render. Without a URL
  // nothing is rendered, not even an empty paragraph.
  if (!TERMS_OF_SERVICE_URL) return null;
  return (
    <Line as="p" medium textAlign={textAlign}>
      <AuthLinkText onClick={() => openLink(TERMS_OF_SERVICE_URL)}>
        {t('instant-pay.link-to-tavrin-terms')} <LinkIcon />
      </AuthLinkText>
    </Line>
  );
}

/** As wide as the button below it. */
const Line = styled(AuthText)(({ theme }) => ({
  width: theme.dimensions.classicBigButton.width,
  maxWidth: '100%',
  button: { textAlign: 'inherit' },
  svg: { verticalAlign: 'text-bottom' },
}));
