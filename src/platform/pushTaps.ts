/** What a push message says about where it leads. */
export interface PushData {
  type?: string;
  postId?: string;
  chat_unique_code?: string;
}

type Listener = (data: PushData) => void;

const listeners = new Set<Listener>();
let unheard: PushData | undefined;

/** Tells the app of a tapped push message. Until somebody listens, the latest one is kept. */
export function deliverPush(data: PushData) {
  if (listeners.size === 0) unheard = data;
  listeners.forEach((listener) => listener(data));
}

/** Hears every tap on a push message that names a type, the one that started the app included. */
export function onPushTap(listener: Listener): () => void {
  listeners.add(listener);
  if (unheard) listener(unheard);
  unheard = undefined;
  return () => {
    listeners.delete(listener);
  };
}
