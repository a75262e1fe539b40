/** In seconds: the very first picture is often black. */
const BEGINNING = 0.1;

export async function makeStill(address: string): Promise<string> {
  const video = document.createElement('video');
  video.muted = true;
  video.preload = 'auto';
  try {
    await new Promise((resolve, reject) => {
      video.onseeked = resolve;
      video.onerror = reject;
      video.onloadeddata = () => void (video.currentTime = BEGINNING);
      video.src = address;
    });
    const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight);
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg' }));
  } finally {
    // Without this the browser would keep the video in memory.
    video.removeAttribute('src');
    video.load();
  }
}
