import { randomBytes } from 'node:crypto';

import { type Area, done, refused } from './frame.ts';
import { untilReset } from './table.ts';

/** The long links, by the codes in the short ones. */
const longLinks = untilReset(new Map<string, string>());

export const longLinkOf = (code: string) => longLinks.get(code);

/**
 * The short-link service. It takes a form with `link`, `domain`, `androidPackage`, `iosBundle`,
 * `iosStoreId`, `forcedRedirect` and `suffix`, and answers with the short link as `data`, or with a
 * refusal that has a `code`. It shortens this server's own links only, so none leads elsewhere.
 */
export const links: Area = {
  paths: {
    shortLinks: ({ fields, headers }) => {
      const { origin } = new URL(`http://${headers.host}`);
      const link = URL.parse(fields.link ?? '');
      if (link?.origin !== origin) {
        return { ...refused('Only links to Vellora can be shortened.'), code: 'link-not-allowed' };
      }
      const code = randomBytes(9).toString('base64url');
      longLinks.set(code, link.href);
      return done(`${origin}/l/${code}`);
    },
  },
};
