import { Dimensions, type ViewInstance } from 'react-native';

/** In milliseconds. Phones don't report when a view is scrolled out of the window, so the app has to look. */
const INTERVAL = 1000;

/** Calls `listener` with whether a part of the view is visible, until the returned function is called. */
export function onSight(view: ViewInstance, listener: (isSeen: boolean) => void): () => void {
  const look = () =>
    view.measureInWindow((left, top, width, height) => {
      const window = Dimensions.get('window');
      const isBeside = left + width <= 0 || left >= window.width;
      listener(!isBeside && top + height > 0 && top < window.height);
    });
  const timer = setInterval(look, INTERVAL);
  return () => clearInterval(timer);
}
