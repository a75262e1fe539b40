/** The address of a picture of a video's beginning; it fails for what can't be played. */
export async function stillOf(video: string): Promise<string> {
  const { getThumbnailAsync } = await import('expo-video-thumbnails');
  return (await getThumbnailAsync(video, { time: 0 })).uri;
}
