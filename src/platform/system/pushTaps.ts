/** The data of a push message, which decides what screen it opens. */
export interface PushData {
  type?: string;
  postId?: string;
  chat_unique_code?: string;
}

type Listener = (data: PushData) => void;

const listeners = new Set<Listener>();
let unheard: PushData | undefined;

/** Called when a push message was tapped. The latest tap is kept until there is a listener. */
export function deliverPush(data: PushData) {
  if (listeners.size === 0) unheard = data;
  listeners.forEach((listener) => listener(data));
}

/**
 * Calls `listener` for each tapped push message that has a type, including the one that has started the app.
 */
export function onPushTap(listener: Listener): () => void {
  listeners.add(listener);
  if (unheard) listener(unheard);
  unheard = undefined;
  return () => {
    listeners.delete(listener);
  };
}
