const OPENABLE = /^(https?|mailto|sms|tel|market|itms-apps):/i;

/**
 * Web pages, mail addresses, telephone numbers and the store's listing; nothing that another app or the
 * page would run.
 */
export function assertOpenable(url: string) {
  if (!OPENABLE.test(url)) throw new Error('This address is not one to open');
}
