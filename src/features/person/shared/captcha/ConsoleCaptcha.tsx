import styled from '@emotion/styled';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTexts } from '../../../../i18n/useTexts';
import { drawCaptchaWidget } from './captchaWidget';

interface ConsoleCaptchaProps {
  siteKey: string;
  /** Receives the token, and the empty text when it has expired. */
  onChange: (captchaToken: string) => void;
}

/** The captcha within the page. A token serves once: `resetCaptchaWidget` asks for the next one. */
export function ConsoleCaptcha({ siteKey, onChange }: ConsoleCaptchaProps) {
  const { t } = useTexts('auth');
  const box = useRef<HTMLDivElement>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const report = useEffectEvent(onChange);

  useEffect(() => {
    // The library refuses to draw into the same element twice.
    const element = document.createElement('div');
    box.current?.append(element);
    drawCaptchaWidget(element, siteKey, (captchaToken) => report(captchaToken)).catch(() =>
      setHasFailed(true),
    );
    return () => element.remove();
  }, [siteKey]);

  return <Box ref={box}>{hasFailed && t('failed-to-load-captcha-site-key')}</Box>;
}

/** The captcha measures 304 by 78 pixels, a little more than the column. */
const Box = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  minHeight: 78,
  marginInline: -12,
  color: theme.colors.tvInput.error,
  fontSize: '0.875rem',
  textAlign: 'center',
}));
