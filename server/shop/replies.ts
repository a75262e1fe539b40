import { done, type Reply } from '../frame.ts';

/** Some screens show `message`, others `data`, so what is said stands in both. */
export const said = (text: string): Reply => done(text, { message: text });

/** Most screens of the shop tell only of refusals with this status. */
export const notFound = (text: string): Reply => ({ status: 404, message: text, data: text });
