import { endProof, isProved } from '../accounts/contacts.ts';
import { addPost, fileOf, type Post, posts } from '../feed/posts.ts';
import { tellFriends } from '../feed/writing.ts';
import { type Area, type Call, forAnybody } from '../frame.ts';
import type { Member } from '../members.ts';
import { writeOnce } from '../writeOnce.ts';

const MOST_PICTURES = 5;

/** Says what is wrong with a form, if anything. */
type Check = (call: Call & { viewer?: Member }) => string | false;

/** A member is known by the token, a visitor gives a name. */
const generalFault: Check = ({ viewer, fields, files }) => {
  const { full_name = '', subject = '', description = '' } = fields;
  const isPicture = files.every(({ type }) => type.startsWith('image/'));
  return (
    (!viewer && full_name.trim().length < 4 && 'Please enter your full name.') ||
    (!subject.trim() && 'Please enter subject.') ||
    (!description.trim() && 'Please enter description.') ||
    ((!isPicture || files.length > MOST_PICTURES) && `You can add ${MOST_PICTURES} pictures.`)
  );
};

/** Whoever helps must be able to reach the person. */
const contactFault: Check = ({
  fields: { email = '', phone = '', address1 = '', address2 = '' },
}) =>
  (!(address1 + address2).trim() && 'Please enter your address.') ||
  (!(isProved(email) && isProved(phone)) &&
    'Please show by a code that the email address and the phone number are yours.');

/** A path by which members and visitors ask the community for something, or tell it. */
const shares = (type: Post['type'], { hasContact = false } = {}) =>
  forAnybody((call) => {
    const { viewer, fields, files } = call;
    const { full_name: guest = '', subject, description, video_url } = fields;
    return writeOnce(call, viewer?.id ?? guest, posts, () => {
      const fault = generalFault(call) || (hasContact && contactFault(call));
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

/** Prayer, help and testimony, which stand in the feed like other posts. */
export const church: Area = {
  paths: {
    'api/prayer_request': shares(1),
    'api/help_request': shares(2, { hasContact: true }),
    'api/my_testimony': shares(3),
  },
};
