import styled from '@emotion/styled';
import { AuthText } from '../../layout/AuthText';

/** Why a code was not accepted. Its line is always there, so that nothing below the boxes moves. */
export const CodeErrorLine = ({ text }: { text?: string }) => (
  <Line as="p" medium error data-testid="code-error">
    {text}
  </Line>
);

const Line = styled(AuthText)({ minHeight: '1.4em', marginBlockStart: 8 });
