import styled from '@emotion/styled';
import { type ReactNode, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { WarningIcon } from '../icons/WarningIcon';
import { LateTooltip } from '../labels/LateTooltip';

export interface JsErrorFallbackProps {
  /** Shows the message in a tooltip, where there is no room for it. */
  iconOnly?: boolean;
  errorMessage?: string;
  /** For a part that held the only way back. */
  backButton?: ReactNode;
  /** How many columns the table has, where the part was one of its rows. */
  columns?: number;
  error: unknown;
}

/** Stands where a part of the screen failed to render, and tells the host why. */
export function JsErrorFallback({
  iconOnly = false,
  errorMessage,
  backButton,
  columns,
  error,
}: JsErrorFallbackProps) {
  useEffect(() => {
    const stacktrace = error instanceof Error ? error.stack : undefined;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onJsError, { error: String(error), stacktrace });
    console.error(error);
  }, [error]);

  if (iconOnly) {
    const icon = (
      <span role="img" aria-label={errorMessage}>
        <WarningIcon size={40} />
      </span>
    );
    return (
      <Box>
        <LateTooltip content={errorMessage} target={icon} />
      </Box>
    );
  }
  const notice = (
    <>
      {backButton}
      <Box role="alert">
        <WarningIcon size={40} />
        <Message>{errorMessage}</Message>
      </Box>
    </>
  );
  if (!columns) return notice;
  return (
    <tr>
      <td colSpan={columns}>{notice}</td>
    </tr>
  );
}

const Box = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  padding: 20px 4%;

  svg {
    color: #fb4e4e;
  }
`;

const Message = styled.span`
  margin-inline-start: 8px;
  font-size: 0.875rem;
`;
