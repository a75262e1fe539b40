import type { Id } from '../records/shape';

/** With whom the conversations are that can be seen now. */
const partners = new Set<string>();

/** Says that a conversation can be seen until the returned function is called. */
export function viewChat(partner: Id) {
  partners.add(String(partner));
  return () => void partners.delete(String(partner));
}

export const isInView = (partner: Id) => partners.has(String(partner));
