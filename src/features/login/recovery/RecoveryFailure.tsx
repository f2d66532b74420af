import { Trans } from '../../../i18n/Trans';
import { useTexts } from '../../../i18n/useTexts';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { FormMessage } from '../layout/FormMessage';
import type { describeRecoveryFailure } from './describeRecoveryFailure';

interface RecoveryFailureProps extends Partial<ReturnType<typeof describeRecoveryFailure>> {
  captchaError?: string;
  /** Follows the link in the text, if it has one. */
  followLink: () => void;
}

/** Why nothing was sent, and what else there is to do. */
export function RecoveryFailure(props: RecoveryFailureProps) {
  const { captchaError, errorTranslationKey, translationData, followLink } = props;
  const { t } = useTexts('auth');
  const link = <AuthLinkText key="link" onClick={followLink} />;
  return (
    <FormMessage role="alert" lines={3}>
      {captchaError ??
        (errorTranslationKey && (
          <Trans t={t} i18nKey={errorTranslationKey} values={translationData} components={[link]} />
        ))}
    </FormMessage>
  );
}
