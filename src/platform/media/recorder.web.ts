import { addressOf } from '../files/files.web';
import { stayAwake } from '../screen/awake';
import type { Recording } from './recorder';
import { soundAlone } from './soleSound';

/** Phones can play the first. Older browsers only record the second. */
const TYPES = ['audio/mp4', 'audio/webm'];

export async function startRecording(
  onLength: (seconds: number) => void,
): Promise<Recording | null> {
  const sound = await navigator.mediaDevices.getUserMedia({ audio: true }).catch(() => null);
  if (!sound) return null;
  soundAlone();
  const mimeType = TYPES.find((type) => MediaRecorder.isTypeSupported(type));
  const recorder = new MediaRecorder(sound, { mimeType });
  const content = new Promise<Blob>((done) => {
    recorder.ondataavailable = ({ data }) => done(data);
  });
  recorder.start();
  const sleep = stayAwake();
  const start = performance.now();
  const timer = setInterval(() => onLength((performance.now() - start) / 1000), 500);
  // A recording also ends when the person pulls out the microphone. What was recorded can still be sent.
  recorder.onstop = () => {
    clearInterval(timer);
    sleep();
  };
  return {
    async stop() {
      recorder.stop();
      sound.getTracks().forEach((track) => track.stop());
      return { uri: addressOf(await content), type: 'audio/m4a', name: 'recording.m4a' };
    },
  };
}
