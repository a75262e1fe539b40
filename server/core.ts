/*
 * Answers the version check and the questions page, and on logout ends the token from the
 * request's header.
 */
import { type Area, done } from './frame.ts';
import { faqs } from './pages.ts';
import { endToken } from './tokens.ts';

export const core: Area = {
  paths: {
    'api/appversion': () => done({ isUpdate: '1' }),
    'api/get_faqs': () => done(faqs),

    'api/logout': ({ headers }) => {
      endToken(headers.accesstoken);
      return done();
    },
  },
};
