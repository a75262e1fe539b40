type Handler = (...given: unknown[]) => void;

/** Replaces the socket library in tests. With its functions, the test acts as the chat server. */
export const chatServer = {
  handlers: new Map<string, Handler>(),
  hearAll: undefined as Handler | undefined,
  /** How often the app has tried to connect. */
  tries: 0,
  /** What the app sent, oldest first. */
  sent: [] as { event: string; data: Record<string, unknown> }[],
  socket: { connected: false, sendBuffer: [] },

  accept() {
    this.socket.connected = true;
    this.handlers.get('connect')?.();
  },
  refuse() {
    this.handlers.get('connect_error')?.(new Error('Not now'));
  },
  cut() {
    this.socket.connected = false;
    this.handlers.get('disconnect')?.('transport close');
  },
  say(event: string, payload?: unknown) {
    this.hearAll?.(event, payload);
  },
};

/** Called by the app in place of the socket library's `io`. */
export function io() {
  const server = chatServer;
  server.tries += 1;
  return Object.assign(server.socket, {
    on: (event: string, handler: Handler) => void server.handlers.set(event, handler),
    onAny: (handler: Handler) => void (server.hearAll = handler),
    off: () => server.handlers.clear(),
    offAny: () => void (server.hearAll = undefined),
    connect: () => void (server.tries += 1),
    disconnect: () => void (server.socket.connected = false),
    emit: (event: string, data: Record<string, unknown>) => void server.sent.push({ event, data }),
  });
}
