import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface CoverProps {
  /** A path on the server, or "". */
  image: string;
  /** The width and the height, before scaling. */
  size: number;
  /** Makes the picture round, for a person. */
  round?: boolean;
}

/** The picture of a song, an album, a playlist or an artist. */
export function Cover({ image, size, round = false }: CoverProps) {
  const side = moderateScale(size);
  const borderRadius = round ? side / 2 : moderateScale(size > 100 ? 10 : 6);
  return (
    <Picture
      source={image}
      placeholder={ImageAssets.dummyWallpaper}
      style={{ width: side, height: side, borderRadius }}
    />
  );
}
