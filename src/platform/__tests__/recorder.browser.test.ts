/*
 * Checks that a recording in the browser copes with a microphone that disappears. The replaced
 * recorder then stops by itself, delivers its data and reports the end, before anyone calls `stop`
 * on the recording.
 */
import { startRecording } from '../media/recorder';

/** Takes the place of the browser's recorder, which ends by itself when its microphone is gone. */
class MediaRecorder {
  static isTypeSupported = () => true;
  ondataavailable = (_event: { data: Blob }) => {};
  onstop = () => {};
  private isOn = false;
  constructor(microphone: { pullOut: () => void }) {
    // Gives the test a handle on the microphone that ends this recorder from outside.
    microphone.pullOut = () => this.stop();
  }
  start() {
    this.isOn = true;
  }
  stop() {
    // A second stop does nothing, so the data and the end are reported once.
    if (!this.isOn) return;
    this.isOn = false;
    this.ondataavailable({ data: new Blob(['voice']) });
    this.onstop();
  }
}

test('the shown length doesn’t grow any more when the microphone was pulled out', async () => {
  jest.useFakeTimers();
  const microphone = { getTracks: () => [], pullOut: () => {} };
  Object.assign(navigator, { mediaDevices: { getUserMedia: async () => microphone } });
  Object.assign(window, { MediaRecorder });
  URL.createObjectURL = () => 'blob:voice';

  let length = 0;
  const recording = await startRecording((seconds) => (length = seconds));
  jest.advanceTimersByTime(3000);
  microphone.pullOut();
  jest.advanceTimersByTime(60_000);
  // Three seconds passed before the microphone was pulled out. The minute afterwards must not
  // count, and the voice can still be fetched.
  expect(length).toBe(3);
  expect(await recording?.stop()).toMatchObject({ uri: 'blob:voice' });
});
