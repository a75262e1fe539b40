/** The address of a picture of how a video begins. Rejects where the video can't be played. */
export async function stillOf(video: string): Promise<string> {
  const { getThumbnailAsync } = await import('expo-video-thumbnails');
  return (await getThumbnailAsync(video, { time: 0 })).uri;
}
