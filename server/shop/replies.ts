import { done, type Reply } from '../frame.ts';

/** Some screens show `message` and others `data`, so the text is in both. */
export const said = (text: string): Reply => done(text, { message: text });

/** Most screens of the shop show the reason for a refusal only if it has this status. */
export const notFound = (text: string): Reply => ({ status: 404, message: text, data: text });
