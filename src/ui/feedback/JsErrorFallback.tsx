import styled from '@emotion/styled';
import { useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { WarningIcon } from '../icons/WarningIcon';

export interface JsErrorFallbackProps {
  /** Shows the message in a tooltip, where there is no room for it. */
  iconOnly?: boolean;
  errorMessage?: string;
  error: unknown;
}

/** Stands where a part of the screen failed to render, and tells the host why. */
export function JsErrorFallback({ iconOnly = false, errorMessage, error }: JsErrorFallbackProps) {
  useEffect(() => {
    const stacktrace = error instanceof Error ? error.stack : undefined;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onJsError, { error: String(error), stacktrace });
    console.error(error);
  }, [error]);

  if (iconOnly) {
    return (
      <Box>
        <WarningIcon aria-label={errorMessage} />
      </Box>
    );
  }
  return (
    <Box role="alert">
      <WarningIcon />
      <Message>{errorMessage}</Message>
    </Box>
  );
}

const Box = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  padding-block: 20px;

  svg {
    color: #fb4e4e;
    font-size: 2.5rem;
  }
`;

const Message = styled.span`
  margin-inline-start: 8px;
  font-size: 0.875rem;
`;
