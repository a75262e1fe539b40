import { endProof, isProved } from '../accounts/contacts.ts';
import { addPost, fileOf, type Post, posts } from '../feed/posts.ts';
import { tellFriends } from '../feed/writing.ts';
import { type Area, type Call, forAnybody } from '../frame.ts';
import type { Member } from '../members.ts';
import { isPicture } from '../uploads.ts';
import { writeOnce } from '../writeOnce.ts';

const MOST_PICTURES = 5;

/** Checks a request, and returns the fault if there is one. Only visitors have to give a name. */
function faultIn({ viewer, fields, files }: Call & { viewer?: Member }): string | null {
  const { full_name = '', subject = '', description = '' } = fields;
  if (!viewer && full_name.trim().length < 4) return 'Please enter your full name.';
  if (!subject.trim()) return 'Please enter subject.';
  if (!description.trim()) return 'Please enter description.';
  const arePictures = files.every(isPicture) && files.length <= MOST_PICTURES;
  return arePictures ? null : `You can add ${MOST_PICTURES} pictures.`;
}

/** Whoever helps must be able to reach the person. */
function contactFault({ email = '', phone = '', address1 = '', address2 = '' }: Call['fields']) {
  if (!(address1 + address2).trim()) return 'Please enter your address.';
  const areProved = isProved(email) && isProved(phone);
  return areProved ? null : 'Please confirm your email address and your phone number by a code.';
}

/** Makes a handler for one kind of request. Members and visitors can send it. */
const shares = (type: Post['type'], { hasContact = false } = {}) =>
  forAnybody((call) => {
    const { viewer, fields, files } = call;
    const { full_name: guest = '', subject, description, video_url } = fields;
    return writeOnce(call, viewer?.id ?? guest, posts, () => {
      const fault = faultIn(call) ?? (hasContact ? contactFault(fields) : null);
      if (fault) return fault;
      const post = addPost({
        ...(viewer ? { author: viewer.id } : { author: 0, guest }),
        type,
        subject,
        description,
        video_url,
        files: files.map(({ path }) => fileOf(path)),
      });
      if (viewer) tellFriends(post);
      if (hasContact) [fields.email, fields.phone].forEach((contact) => endProof(contact));
      return post;
    });
  });

/** Prayer requests, calls for help and testimonies. They become posts in the feed. */
export const church: Area = {
  paths: {
    'api/prayer_request': shares(1),
    'api/help_request': shares(2, { hasContact: true }),
    'api/my_testimony': shares(3),
  },
};
