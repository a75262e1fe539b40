import type { Socket } from 'socket.io';

import type { Member } from './members.ts';
import type { News } from './notifications.ts';
import { holderOf } from './tokens.ts';

/** One area of the server, such as the shop: its API paths, its socket events and its sample data. */
export interface Area {
  /** Creates the area's sample data. Called at the start and at each reset. */
  seed?: () => void;
  paths?: Record<string, Handler>;
  /** Handlers for GET requests. One whose path ends in "/" also answers all paths below it. */
  gets?: Record<string, GetHandler>;
  /** Returns the file to send for a path, if the path belongs to this area. */
  fileAt?: (path: string) => string | undefined;
  events?: Record<string, EventHandler>;
  /**
   * Returns sample notifications for a member. It is called with `round` 0, 1, 2 …, each time for new ones.
   */
  news?: (member: Member, round: number) => News[];
}

export interface Upload {
  field: string;
  name: string;
  type: string;
  size: number;
  /** Where the file can be fetched, relative to the server's root. */
  path: string;
}

export interface Call {
  path: string;
  /**
   * The text fields of the form, or the query of a GET request. If a field is repeated, this is its last
   * value.
   */
  fields: Record<string, string>;
  /** All values of each text field, for fields that are repeated. */
  lists: Record<string, string[]>;
  files: Upload[];
  headers: Record<string, string>;
}

/** A request of a signed-in member. */
export type MemberCall = Call & { member: Member };

export interface Reply {
  status: number | false;
  message?: string;
  data?: unknown;
  [field: string]: unknown;
}

export type Handler = (call: Call) => Reply | Promise<Reply>;

/** Returns the answer: a file, or any value, which is sent as JSON. */
export type GetHandler = (call: Call) => unknown;

export class FileReply {
  readonly type: string;
  readonly data: string | Buffer;

  constructor(type: string, data: string | Buffer) {
    this.type = type;
    this.data = data;
  }
}

/** Handles a socket event of a signed-in member. */
export type EventHandler = (event: {
  socket: Socket;
  member: Member;
  data: Record<string, unknown>;
  /** Sends an event back to the socket that has sent this one, after the handler has finished. */
  answer: (event: string, data: unknown) => void;
  /** Sends an event to all sockets of a member. */
  tell: (memberId: number, event: string, data: unknown) => void;
  /** Sends an event to all sockets in a room. */
  tellRoom: (room: string, event: string, data: unknown) => void;
}) => void | Promise<void>;

export const done = (data: unknown = '', more: Omit<Reply, 'status' | 'data'> = {}): Reply => ({
  status: 200,
  message: 'Success',
  data,
  ...more,
});

export const refused = (message: string, data: unknown = null): Reply => ({
  status: 400,
  message,
  data,
});

export const loginOver: Reply = { status: 603, message: 'Please sign in again.' };

/** Wraps a handler that only signed-in members may call. */
export function forMember(handler: (call: MemberCall) => Reply | Promise<Reply>): Handler {
  return (call) => {
    const member = holderOf(call.headers.accesstoken, 'member');
    return member ? handler({ ...call, member }) : loginOver;
  };
}

/** Wraps a handler that visitors may call too. If the request has a token, the token must be valid. */
export function forAnybody(
  handler: (call: Call & { viewer?: Member }) => Reply | Promise<Reply>,
): Handler {
  return (call) => {
    const { accesstoken } = call.headers;
    const viewer = holderOf(accesstoken, 'member') ?? holderOf(accesstoken, 'guest');
    return accesstoken && !viewer ? loginOver : handler({ ...call, viewer });
  };
}

/** Returns one page of a list, with its number and the number of the last page. */
export function paged<Item>(items: Item[], page: string | undefined, size = 10) {
  const page_no = Math.max(1, Number(page) || 1);
  return {
    items: items.slice((page_no - 1) * size, page_no * size),
    page_no,
    last_page: Math.max(1, Math.ceil(items.length / size)),
  };
}
