/** Makes a picture of the beginning of a video. Returns its address. Rejects if the video can't be played. */
export async function makeStill(video: string): Promise<string> {
  // `expo-video` would need a player for each still, and can't find files with spaces on Android.
  const { getThumbnailAsync } = await import('expo-video-thumbnails');
  return (await getThumbnailAsync(video, { time: 0 })).uri;
}
