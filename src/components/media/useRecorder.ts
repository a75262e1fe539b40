import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';
import { ConstantData } from '@/core/text/ConstantData';
import type { FilePart } from '@/platform/files/files';
import { openAppSettings } from '@/platform/files/links';
import { type Recording, startRecording } from '@/platform/media/recorder';

const FORBIDDEN = ConstantData.MESSAGE_PERMISSION_AUDIO;

/** Records the person's voice. If the component is unmounted meanwhile, `onCut` gets the recording. */
export function useRecorder(onCut?: (voice: FilePart) => void) {
  const [seconds, setSeconds] = useState<number>();
  const recording = useRef<Promise<Recording | null>>(null);

  /** Resolves to false if the recording can't start. A toast has then told why. */
  async function start(): Promise<boolean> {
    if (recording.current) return true;
    const begun = startRecording((length) => {
      if (recording.current === begun) setSeconds(Math.floor(length));
    });
    recording.current = begun;
    const failure = await begun.then(
      (allowed) => !allowed && FORBIDDEN,
      () => 'The recording could not be started.',
    );
    // The recording may have been stopped while the person was still asked for the permission.
    if (recording.current !== begun) return true;
    if (!failure) {
      setSeconds(0);
      return true;
    }
    recording.current = null;
    showToast(failure);
    if (failure === FORBIDDEN) void openAppSettings();
    return false;
  }

  /** Resolves to the recording, or to null if nothing was recorded. */
  async function stop(): Promise<FilePart | null> {
    const ending = recording.current;
    recording.current = null;
    setSeconds(undefined);
    const begun = await ending?.catch(() => null);
    try {
      return (await begun?.stop()) ?? null;
    } catch {
      // In its first moment, a recording contains no sound yet.
      if (seconds) showToast('The recording was lost.');
      return null;
    }
  }

  const handOver = useEffectEvent((voice: FilePart | undefined) => voice && onCut?.(voice));
  useEffect(
    () => () => {
      const left = recording.current?.then((begun) => begun?.stop());
      left?.then(handOver).catch(() => undefined);
      recording.current = null;
    },
    [],
  );

  /** `seconds` is the length of the recording; undefined if none is running. */
  return { seconds, start, stop };
}
