import { pauseClips } from './clipPlayer';
import type { FilePart } from './files';

export interface Recording {
  /** Ends it; the file holds what was said. */
  stop(): Promise<FilePart>;
}

/** Begins at once, with every other sound paused. Null where the app may not use the microphone. */
export async function startRecording(): Promise<Recording | null> {
  const audio = await import('expo-audio');
  if (!(await audio.requestRecordingPermissionsAsync()).granted) return null;
  pauseClips();
  await audio.setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const settings = audio.RecordingPresets.HIGH_QUALITY;
  const recorder = new audio.AudioModule.AudioRecorder(settings);
  await recorder.prepareToRecordAsync(settings);
  recorder.record();
  return {
    async stop() {
      await recorder.stop();
      // An iPhone would play on through the small speaker at the ear.
      await audio.setAudioModeAsync({ allowsRecording: false });
      return { uri: recorder.uri ?? '', type: 'audio/m4a', name: 'recording.m4a' };
    },
  };
}
