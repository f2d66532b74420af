/*
 * A button with two faces: while listening it can be tapped and shows a pulsing microphone, and
 * afterwards it is disabled and shows a progress ring. Its text is a polite live region, so a
 * screen reader announces the change.
 */
import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import CircularProgress from '@mui/material/CircularProgress';
import { useTexts } from '../../../i18n/useTexts';
import { MicrophoneIcon } from '../shared/copilotIcons';

interface RecordingBoxProps {
  /** False while what was said is becoming a text. */
  isListening: boolean;
  stop: () => void;
}

/** Stands in place of the input while somebody speaks. A tap ends the recording. */
export function RecordingBox({ isListening, stop }: RecordingBoxProps) {
  const { t } = useTexts('chatCopilot');
  return (
    <Box type="button" disabled={!isListening} onClick={stop}>
      <span aria-live="polite">
        {isListening ? t('voice-recording-state-listening') : t('voice-recording-state-transcribing')}
      </span>
      {isListening ? (
        <Pulse>
          <MicrophoneIcon />
        </Pulse>
      ) : (
        <CircularProgress size={25} disableShrink style={{ color: GREY }} aria-hidden />
      )}
    </Box>
  );
}

/**
 * Has to stay above `Box`, whose styles read it while the module loads. The component reads it
 * only when it renders.
 */
const GREY = '#a2a2a2';

const Box = styled.button({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  width: '100%',
  minHeight: 44,
  padding: '0 10px',
  border: '1px solid #c4cdd5',
  borderRadius: 4,
  background: '#fff',
  color: GREY,
  fontSize: '0.875rem',
  cursor: 'pointer',
  '&:disabled': { cursor: 'default' },
});

/**
 * Only the middle is given, so the colour starts from the element's own background, is lightest
 * after 0.75 of the 1.5 seconds, and returns.
 */
const pulse = keyframes({ '50%': { background: '#eef2fb' } });

const Pulse = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  width: 32,
  height: 32,
  borderRadius: '50%',
  background: '#c5cdf0',
  color: '#44566c',
  animation: `${pulse} 1.5s infinite`,
}));
