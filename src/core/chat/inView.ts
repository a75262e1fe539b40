import type { Id } from '../records/shape';

/** The partners in the conversations that can be seen now. */
const partners = new Set<string>();

/** Called when a conversation comes into view. It counts as seen until the returned function is called. */
export function viewChat(partner: Id) {
  partners.add(String(partner));
  return () => void partners.delete(String(partner));
}

export const isInView = (partner: Id) => partners.has(String(partner));
