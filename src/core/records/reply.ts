/** The reply of every server path. The outcome is in `status`, not in the HTTP status. */
export interface ApiReply<Data = unknown> {
  /** 200 or 1: done. 603 or false: the login has ended. Anything else: refused, and `message` says why. */
  status: number | string | boolean;
  message?: string;
  data?: Data;
  page_no?: number;
  last_page?: number;
  [field: string]: unknown;
}
