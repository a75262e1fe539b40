import { moderateScale } from '../theme/ScreenSizing';
import { drawOnceOnline, drawShapeOnceOnline, maskImage } from './drawOnceOnline';
import type { IconProps } from './Icon';
import { ImageAssets } from './ImageAssets';

// Loaded at once, because people need the arrow back even if the connection is lost after the start.
const { back } = ImageAssets;
if (typeof back === 'object') maskImage().src = back.uri;

/** Draws a single element, because the usual image views make long lists slow in a browser. */
export function Icon({ source, size, color }: IconProps) {
  const address = typeof source === 'number' ? '' : source.uri;
  // Whole pixels, as otherwise equal icons can differ in size.
  const side = Math.round(moderateScale(size));
  const place = { width: side, height: side, flexShrink: 0 };
  if (color) {
    const mask = `url(${address}) center / contain no-repeat`;
    const style = { ...place, backgroundColor: color, mask };
    return <div key={address} ref={drawShapeOnceOnline} data-shape={address} style={style} />;
  }
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      onError={drawOnceOnline}
      style={{ ...place, objectFit: 'contain' }}
    />
  );
}
