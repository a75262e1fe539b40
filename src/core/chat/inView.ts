import type { Id } from '../records/shape';

/** The partners whose conversations are visible now. */
const partners = new Set<string>();

/** Marks a conversation as visible, until the returned function is called. */
export function viewChat(partner: Id) {
  partners.add(String(partner));
  return () => void partners.delete(String(partner));
}

export const isInView = (partner: Id) => partners.has(String(partner));
