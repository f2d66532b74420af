/**
 * Records the microphone until the returned function is called, which gives the recording. Fails when there is no
 * microphone to be had.
 */
export async function recordVoice() {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  const recorder = new MediaRecorder(stream);
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  const end = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  return async () => {
    if (recorder.state !== 'inactive') recorder.stop();
    // Otherwise the browser goes on showing that somebody listens.
    for (const track of stream.getTracks()) track.stop();
    await end;
    // The server goes by this type, whatever the browser has recorded.
    return new Blob(pieces, { type: 'audio/mp3' });
  };
}
