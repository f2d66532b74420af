import { useTexts } from '../../../../i18n/useTexts';
import { SafeHtml } from '../../../../ui/html/SafeHtml';

/** Says when something can be sent again. */
export function ResendCountdownText({ secondsToResend }: { secondsToResend: number }) {
  const { t } = useTexts('onboard');
  return <SafeHtml as="span" html={t('you-can-resend-in-x-sec', { count: secondsToResend })} />;
}
