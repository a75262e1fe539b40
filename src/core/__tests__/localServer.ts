import { LocalServer } from '../../../server/client';

/**
 * The local server of a test file. Import the core after `start`, because it reads the server's address at
 * once.
 */
export const server = new (class extends LocalServer {
  override async start() {
    await super.start();
    process.env.EXPO_PUBLIC_SERVER_ROOT = `${this.address}/`;
    process.env.EXPO_PUBLIC_SOCKET_ROOT = this.socketAddress;
    return this;
  }
})();
