const OPENABLE = /^(https?|mailto|sms|tel|market|itms-apps):/i;

/**
 * Throws unless an address leads to a web page, a mail, a phone number or the store. Others could run code
 * in the page, or start another app.
 */
export function assertOpenable(url: string) {
  if (!OPENABLE.test(url)) throw new Error('This address is not one to open');
}
