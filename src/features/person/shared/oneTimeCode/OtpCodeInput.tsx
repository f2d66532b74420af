import styled from '@emotion/styled';
import { VerificationCodeInput } from '../../../../ui/forms/VerificationCodeInput';
import { AuthText } from '../AuthText';
import type { useOtpCode } from './useOtpCode';

type OtpCode = Pick<
  ReturnType<typeof useOtpCode>,
  'resendCount' | 'isVerifying' | 'onComplete' | 'errorText'
>;

/** Takes a one-time code, and says why it was not accepted. */
export const OtpCodeInput = ({ code }: { code: OtpCode }) => (
  <div>
    <VerificationCodeInput
      key={code.resendCount}
      variant="outlined"
      loading={code.isVerifying}
      onComplete={code.onComplete}
    />
    <ErrorLine as="p" medium error data-testid="code-error">
      {code.errorText}
    </ErrorLine>
  </div>
);

/** As high when it is empty, so that nothing below the boxes moves. */
const ErrorLine = styled(AuthText)({ minHeight: '1.4em', marginBlockStart: 8 });
