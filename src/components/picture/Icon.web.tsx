import { moderateScale } from '../theme/ScreenSizing';
import { drawOnceOnline, drawShapeOnceOnline } from './drawOnceOnline';
import type { IconProps } from './Icon';

/** One bare element: the image views that know of loading and resizing are felt while a list scrolls. */
export function Icon({ source, size, color }: IconProps) {
  const address = typeof source === 'number' ? '' : source.uri;
  const side = moderateScale(size);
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
