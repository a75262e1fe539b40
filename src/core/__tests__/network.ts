/*
 * Lets React Native's own request code run in tests with real HTTP and real files. Importing it
 * replaces `sendRequest` of the native networking module, so a request goes to `send`, which asks
 * Node's `fetch` and reports back through the device events that XMLHttpRequest listens to, marked
 * with the id of the request. The mocks of `expo-file-system` read from the disk, where
 * `addressOf` puts files into a temporary folder that is deleted after the tests.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { runInThisContext } from 'node:vm';
import { DeviceEventEmitter, NativeModules } from 'react-native';

// Uses React Native's own XMLHttpRequest and FormData, and replaces the phone's network layer by Node.

interface Part {
  headers: Record<string, string> | [string, string][];
  string?: string;
  uri?: string;
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { formData?: Part[] };
}

const BOUNDARY = 'part-of-a-form';
/**
 * The name is looked up in Node's main context, outside the sandbox in which Jest runs a test.
 */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

/** The body of a form. Files are read from their addresses when the form is sent. */
async function written(parts: Part[]): Promise<Uint8Array<ArrayBuffer>> {
  const pieces: (string | Buffer)[] = [];
  for (const { headers, string = '', uri } of parts) {
    const pairs = Array.isArray(headers) ? headers : Object.entries(headers);
    const lines = pairs.map(([name, value]) => `${name}: ${value}\r\n`).join('');
    const content = uri ? await readFile(fileURLToPath(uri)) : string;
    // An empty line parts the headers from the content, so a part with the header `a: b` and the
    // text `c` becomes `--part-of-a-form\r\na: b\r\n\r\nc\r\n`.
    pieces.push(`--${BOUNDARY}\r\n${lines}\r\n`, content, '\r\n');
  }
  pieces.push(`--${BOUNDARY}--\r\n`);
  return new Uint8Array(Buffer.concat(pieces.map((piece) => Buffer.from(piece))));
}

async function send(id: number, { method, url, headers, data }: Query) {
  const tell = (event: string, ...values: unknown[]) =>
    DeviceEventEmitter.emit(event, [id, ...values]);
  try {
    const type = { 'Content-Type': `multipart/form-data; boundary=${BOUNDARY}` };
    const response = await nodeFetch(url, {
      method,
      headers: data.formData ? { ...type, ...headers } : headers,
      body: data.formData && (await written(data.formData)),
    });
    const text = await response.text();
    // XMLHttpRequest needs this order: the status, then the text in one piece, then the end, where
    // null means no error. Response headers are passed on as an empty object.
    tell('didReceiveNetworkResponse', response.status, {}, url);
    tell('didReceiveNetworkData', text);
    tell('didCompleteNetworkResponse', null, false);
  } catch (failure) {
    tell('didCompleteNetworkResponse', String(failure), false);
  }
}

type IosCall = [query: Query, onStart: (id: number) => void];
type AndroidCall = [string, string, number, [string, string][], Query['data']];
let count = 0;

NativeModules.Networking.sendRequest = (...call: IosCall | AndroidCall) => {
  if (typeof call[0] === 'string') {
    const [method, url, id, headers, data] = call as AndroidCall;
    void send(id, { method, url, headers: Object.fromEntries(headers), data });
  } else {
    const [query, onStart] = call as IosCall;
    // The caller learns the id before `send` starts, so it can match the events that follow.
    onStart(++count);
    void send(count, query);
  }
};
Object.assign(globalThis, {
  fetch: nodeFetch,
  FormData: jest.requireActual('react-native/Libraries/Network/FormData').default,
  XMLHttpRequest: jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default,
});

const folder = mkdtempSync(join(tmpdir(), 'vellora-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** Creates a file with this text, and returns its address. */
export function addressOf(text: string): string {
  const path = join(folder, `${text.length}.txt`);
  writeFileSync(path, text);
  return pathToFileURL(path).href;
}

/**
 * Jest moves `jest.mock` above the imports and lets its factories use outer variables if their
 * names start with `mock`.
 */
const mockContent = (uri: string) => readFileSync(fileURLToPath(uri));
jest.mock('expo-file-system', () => ({
  File: class {
    size: number;
    constructor(uri: string) {
      this.size = mockContent(uri).length;
    }
  },
}));
jest.mock('expo-file-system/legacy', () => ({
  // Position and length count bytes, and `subarray` stops at the end of the file, so the last
  // piece may be shorter.
  readAsStringAsync: async (uri: string, part: { position: number; length: number }) =>
    mockContent(uri)
      .subarray(part.position, part.position + part.length)
      .toString('base64'),
}));
