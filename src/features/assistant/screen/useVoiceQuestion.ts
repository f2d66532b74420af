import { useCallback, useEffect, useRef, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { TIMEOUT_MS } from '../../../core/rest/apiBase';
import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { transcribe } from '../api/transcribe';
import { recordVoice } from './recordVoice';

export enum CopilotVoiceState {
  Initial = 'Initial',
  /** Somebody speaks. */
  Started = 'Started',
  /** What was said is becoming a text. */
  Pending = 'Pending',
  /** The last attempt failed. */
  Error = 'Error',
}

const { Initial, Started, Pending } = CopilotVoiceState;
const { chatCopilot } = INTEGRATION_EVENTS;

/**
 * A question that is spoken: into the browser on the console, into the host app on the phone. `write` gets its text.
 * Without one, what was typed before stays.
 */
export function useVoiceQuestion(topic: CopilotTopic, write: (text: string) => void) {
  const dispatch = useStoreDispatch();
  const isConsole = useIsConsole();
  const [state, setState] = useState(Initial);
  const stopRecording = useRef<ReturnType<typeof recordVoice>>(undefined);

  const finish = useCallback(
    (text?: string) => {
      setState(text === undefined ? CopilotVoiceState.Error : Initial);
      if (text) write(text);
    },
    [write],
  );
  const take = useCallback(({ content }: { content: string }) => finish(content), [finish]);
  useIntegrationEvent(chatCopilot.setMessageRequestText, take);

  // The app says nothing when it has no text, so the question fails after a while.
  const isWaitingForApp = state === Pending && !isConsole;
  useEffect(() => {
    if (!isWaitingForApp) return undefined;
    const timer = setTimeout(finish, TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaitingForApp, finish]);

  // Nobody is listened to once the chat has gone.
  const isRecording = useRef(false);
  useEffect(() => {
    isRecording.current = state === Started;
  }, [state]);
  useEffect(
    () => () => {
      stopRecording.current?.then((stop) => stop(), ignore);
      if (isRecording.current && !isConsole) dispatchIntegrationEvent(chatCopilot.recordingStop);
    },
    [isConsole],
  );

  function start() {
    setState(Started);
    if (isConsole) {
      stopRecording.current = recordVoice();
      stopRecording.current.catch(() => finish());
    } else {
      dispatchIntegrationEvent(chatCopilot.recordingStart);
    }
  }

  async function stop() {
    setState(Pending);
    if (!isConsole) return dispatchIntegrationEvent(chatCopilot.recordingStop);
    const recording = await stopRecording.current?.then((end) => end(), ignore);
    return finish(recording && (await dispatch(transcribe(topic, recording))));
  }

  return { state, start, stop, forgetError: () => setState(Initial) };
}

const ignore = () => undefined;
