import type { Socket } from 'socket.io';

import type { Member } from './members.ts';
import type { News } from './notifications.ts';
import { holderOf } from './tokens.ts';

/** What an area of the server answers: paths of the API, events of the socket, and its sample data. */
export interface Area {
  /** Builds the area's sample data anew; runs at start and at every reset. */
  seed?: () => void;
  paths?: Record<string, Handler>;
  /** Paths that are read with GET. One that ends in "/" answers for everything below it. */
  gets?: Record<string, GetHandler>;
  /** Finds the file behind an address of the area's own, if the path is one. */
  fileAt?: (path: string) => string | undefined;
  events?: Record<string, EventHandler>;
  /** Notifications that a sample member has had; `round` counts from 0 and asks for others. */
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
  /** Text fields by name, or a GET's query; a repeated one has its last value here and all of them in `lists`. */
  fields: Record<string, string>;
  lists: Record<string, string[]>;
  files: Upload[];
  headers: Record<string, string>;
}

/** A call, and the member who makes it. */
export type MemberCall = Call & { member: Member };

export interface Reply {
  status: number | false;
  message?: string;
  data?: unknown;
  [field: string]: unknown;
}

export type Handler = (call: Call) => Reply | Promise<Reply>;

/** Answers with anything that goes out as JSON, or with a file. */
export type GetHandler = (call: Call) => unknown;

export class FileReply {
  readonly type: string;
  readonly data: string | Buffer;

  constructor(type: string, data: string | Buffer) {
    this.type = type;
    this.data = data;
  }
}

/** An event of a signed-in member's socket. */
export type EventHandler = (event: {
  socket: Socket;
  member: Member;
  data: Record<string, unknown>;
  /** Answers the socket that sent the event, once the work is done. */
  answer: (event: string, data: unknown) => void;
  /** Sends to every socket of the given member. */
  tell: (memberId: number, event: string, data: unknown) => void;
  /** Sends to every socket in a room. */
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

/** A path that only a signed-in member may call. */
export function forMember(handler: (call: MemberCall) => Reply | Promise<Reply>): Handler {
  return (call) => {
    const member = holderOf(call.headers.accesstoken, 'member');
    return member ? handler({ ...call, member }) : loginOver;
  };
}

/** A path that visitors may call too. A token that is sent must still hold. */
export function forAnybody(
  handler: (call: Call & { viewer?: Member }) => Reply | Promise<Reply>,
): Handler {
  return (call) => {
    const { accesstoken } = call.headers;
    const viewer = holderOf(accesstoken, 'member') ?? holderOf(accesstoken, 'guest');
    return accesstoken && !viewer ? loginOver : handler({ ...call, viewer });
  };
}

/** One page of a list, with the numbers that the app pages by. */
export function paged<Item>(items: Item[], page: string | undefined, size = 10) {
  const page_no = Math.max(1, Number(page) || 1);
  return {
    items: items.slice((page_no - 1) * size, page_no * size),
    page_no,
    last_page: Math.max(1, Math.ceil(items.length / size)),
  };
}
