/** What every server path answers with. The HTTP status says nothing; `status` does. */
export interface ApiReply<Data = unknown> {
  /** 200 or 1: done. 603 or false: the login is over. Anything else: refused, `message` says why. */
  status: number | string | boolean;
  message?: string;
  data?: Data;
  page_no?: number;
  last_page?: number;
  [field: string]: unknown;
}
