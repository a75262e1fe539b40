const { play } = HTMLMediaElement.prototype;

/**
 * Catches the error of a video that can't start, such as one that is left at once. The player library
 * doesn't, so that the browser would report it.
 */
export function quietStarts() {
  HTMLMediaElement.prototype.play = function start() {
    const started = play.call(this);
    started.catch(() => undefined);
    return started;
  };
}
