const { play } = HTMLMediaElement.prototype;

/**
 * The player library lets go of the promise of a start. One that comes to nothing, such as that of a video
 * that is left at once, would be an error that nobody has caught.
 */
export function quietStarts() {
  HTMLMediaElement.prototype.play = function start() {
    const started = play.call(this);
    started.catch(() => undefined);
    return started;
  };
}
