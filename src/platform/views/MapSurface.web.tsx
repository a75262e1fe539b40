/*
 * Draws a Leaflet map inside a React component. One effect builds the map, its tiles and its
 * marker in the `surface` element, and removes them again on cleanup. The marker's picture is
 * still rendered by React, through a portal into an element that Leaflet positions. A second
 * effect moves the marker after each render, while the map keeps its view.
 */
import { divIcon, type LatLngTuple, map, marker, type Marker, tileLayer } from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import type { MapSurfaceProps } from './MapSurface';

const ZOOM = 12;

/** An interactive map that fills its parent. It can also be used with the arrow keys, + and -. */
export default function MapSurface({ point, tiles, children }: MapSurfaceProps) {
  const surface = useRef<HTMLDivElement>(null);
  const placed = useRef<Marker>(null);
  const place: LatLngTuple = [point.latitude, point.longitude];
  // Keeps the first place for good. `place` is a new array on each render, so as a dependency it
  // would rebuild the map every time.
  const [start] = useState(place);
  // Made once and shared: Leaflet takes it as the icon's content, and the portal below fills it
  // with `children`.
  const [pin] = useState(() => document.createElement('div'));

  useEffect(() => {
    const shown = map(surface.current!, {
      attributionControl: false,
      // The wheel scrolls the page around the map.
      scrollWheelZoom: false,
      // Removing the map doesn't end this animation, which then fails.
      zoomAnimation: false,
    });
    shown.setView(start, ZOOM);
    tileLayer(tiles).addTo(shown);
    // With no size of its own, the icon sits exactly on the point, and the `.map-pin > div` style
    // shifts the content. A marker 40 wide and 50 high moves 20 to the left and 50 up, so the
    // middle of its lower edge is at the point.
    const icon = divIcon({ html: pin, className: 'map-pin', iconSize: [0, 0] });
    placed.current = marker(start, {
      icon,
      title: 'you are here',
      interactive: false,
      keyboard: false,
    }).addTo(shown);
    return () => void shown.remove();
  }, [pin, start, tiles]);

  // Has to come after the effect above: when new `tiles` rebuild the map, its marker begins at
  // `start`, and this puts it at the current point.
  useEffect(() => void placed.current?.setLatLng(place));

  return (
    <>
      <style>{LOOKS}</style>
      <div ref={surface} role="application" aria-label="Map" />
      {createPortal(children, pin)}
    </>
  );
}

/** The part of the library's styles that this map needs. */
const LOOKS = `
  .leaflet-container { position: absolute; inset: 0; overflow: hidden; isolation: isolate;
    background: #ece5d8; cursor: grab; touch-action: none; user-select: none }
  .leaflet-container:focus-visible::after { position: absolute; inset: 0; border: 3px solid #9a141a;
    content: ''; pointer-events: none }
  .leaflet-pane, .leaflet-tile, .leaflet-marker-icon { position: absolute; left: 0; top: 0 }
  .leaflet-tile { max-width: none; pointer-events: none }
  .leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden }
  .leaflet-zoom-animated { transform-origin: 0 0 }
  .map-pin > div { position: absolute; transform: translate(-50%, -100%) }
  .leaflet-control-zoom { position: absolute; right: 10px; top: 10px; border-radius: 10px;
    overflow: hidden; box-shadow: 0 1px 5px #0006 }
  .leaflet-control-zoom a { display: block; width: 44px; font: 24px/44px sans-serif;
    text-align: center; text-decoration: none; color: #333; background: #fff }
  .leaflet-control-zoom .leaflet-disabled { color: #bbb; cursor: default }
`;
