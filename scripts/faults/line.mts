import { once } from 'node:events';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

/** The connection between a phone and the chat server, which tests can break. */
export class Line {
  /** While this is true, the phone can't connect. */
  isOff = false;
  #connections = new Set<[phone: Socket, server: Socket]>();
  #entry = createServer((phone) => {
    if (this.isOff) return void phone.destroy();
    const server = connect(this.#port, 'localhost');
    const connection: [Socket, Socket] = [phone, server];
    this.#connections.add(connection);
    phone.pipe(server).pipe(phone);
    for (const [end, other] of [connection, [server, phone]]) {
      end.on('error', () => undefined);
      end.on('close', () => this.#connections.delete(connection) && other.destroy());
    }
  });
  #port: number;

  constructor(serverAddress: string) {
    this.#port = Number(new URL(serverAddress).port);
  }

  /** Resolves to the address to which the phone connects. */
  async open() {
    await once(this.#entry.listen(0, '127.0.0.1'), 'listening');
    return `http://127.0.0.1:${(this.#entry.address() as AddressInfo).port}`;
  }

  cut() {
    for (const [phone] of this.#connections) phone.destroy();
  }

  turnOff() {
    this.isOff = true;
    this.cut();
  }

  /** Stops all data on the open connections without closing them, so neither side notices. */
  freeze() {
    for (const [phone, server] of this.#connections) {
      phone.unpipe(server).resume();
      server.unpipe(phone).resume();
    }
    this.#connections.clear();
  }

  close() {
    this.turnOff();
    this.#entry.close();
  }
}
