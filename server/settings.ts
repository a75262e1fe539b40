const { env } = process;

export const port = Number(env.PORT ?? 4600);
export const socketPort = Number(env.SOCKET_PORT ?? 4543);
/** Where `npm start` serves the app to browsers. */
export const bundlerPort = env.BUNDLER_PORT ?? '8081';
/** By default, the server can only be reached from this machine. */
export const host = env.HOST ?? '127.0.0.1';
export const webFolder = env.WEB_DIR ?? 'dist/web';
/** How often the chat server checks whether a phone is still connected, in milliseconds. */
export const pingInterval = Number(env.PING_INTERVAL ?? 25_000);
export const appToken = env.EXPO_PUBLIC_APP_TOKEN || '10ca1000000000000000000000000000';

/** The settings that pages of this server pass to the app, see `src/core/connection/settings.ts`. */
export function pageSettings(hostName: string) {
  const serverRoot = `http://${hostName}:${port}/`;
  return {
    serverRoot,
    socketRoot: `http://${hostName}:${socketPort}`,
    placesRoot: serverRoot,
    mapSite: serverRoot,
    mapTiles: `${serverRoot}tiles/{z}/{x}/{y}.png`,
    appToken,
    shortLinkService: `${serverRoot}shortLinks`,
    shortLinkDomain: `${serverRoot}l`,
    local: true,
  };
}
