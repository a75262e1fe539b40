/**
 * Turns the app's fixed texts into complete HTML pages, once, while the module loads. Each entry
 * of `contents` goes through `html`, which escapes the texts and hands the finished elements to
 * `webPage`, which adds the head, the shared style and the title. The results wait as strings in
 * `pages`, so a later change to `contents` has no effect on them. Because all this runs at load
 * time, the constants have to stand in this order: the questions before the contents, and the
 * fonts and the style before the pages.
 */
interface Page {
  /**
   * Appears twice on the page: as the title of the document and as its main heading.
   */
  title: string;
  /**
   * A single paragraph below the main heading, set apart by a lighter colour.
   */
  intro: string;
  /** Each section has a heading and some paragraphs. */
  sections: [heading: string, ...paragraphs: string[]][];
}

/** Questions about the Christian faith, with answers. They have a page of their own. */
export const faqs = [
  {
    question: 'Who is Jesus?',
    answer:
      'Christians believe that Jesus of Nazareth is the Son of God: a man who healed, taught and forgave, who died on a cross, and whom God raised from the dead on the third day.',
  },
  {
    question: 'What is the Bible?',
    answer:
      'A library more than a book. The Old Testament tells of God and the people of Israel; the New Testament tells of Jesus and the first churches. Many readers begin with the Gospel of Luke or of John.',
  },
  {
    question: 'What is grace?',
    answer:
      'The good news that God’s love comes first. Nobody has to earn it, and nobody is too far away to receive it.',
  },
  {
    question: 'How do people pray?',
    answer:
      'In their own words, in old ones, in songs or in silence. The prayer that Jesus taught his friends, the Lord’s Prayer, is a good place to start.',
  },
  {
    question: 'Do I have to believe everything to visit a church?',
    answer:
      'No. Visitors with questions are welcome in most churches, and you can simply sit, listen and leave again. Many churches offer coffee afterwards, which is the best moment to ask.',
  },
];

/**
 * The texts of the pages. Each key becomes the path in `pages`, so renaming one changes where the
 * page is found. The texts are plain, not HTML: an ampersand is written as it is, since `escaped`
 * converts it later, and an entity written here would show up literally. In a section the first
 * string is the heading and each further one a paragraph of its own, so "How we treat each other"
 * has two. The last page takes its sections from `faqs`, with each question as a heading and its
 * answer as the only paragraph, so that both places stay the same.
 */
const contents: Record<string, Page> = {
  terms: {
    title: 'Terms & Conditions',
    intro: 'These are the rules that we all agree to when we join Vellora.',
    sections: [
      [
        'Who can join',
        'Vellora is a community for Christians of 18 years and older. Register with your own name, and keep your email address up to date: it is how you get back into your account.',
      ],
      [
        'How we treat each other',
        'Speak as you would to a neighbour after the service. Insults, threats, hatred, nudity, fraud and advertising nobody asked for have no place here.',
        'If a post troubles you, report it from its menu. If a member does, you can block them.',
      ],
      [
        'What you share',
        'Your words, pictures and songs stay yours. By posting them you allow us to show them to the people you chose. Share only what you made yourself or may pass on.',
      ],
      [
        'Prayer and help requests',
        'Members answer them out of kindness. They can’t replace a doctor, a counsellor or the emergency services.',
      ],
      [
        'Leaving',
        'You can deactivate or delete your account in its settings at any time. We may close an account that breaks these rules.',
      ],
    ],
  },

  cookies: {
    title: 'Cookies Policy',
    intro: 'We store only what Vellora needs to work. There are no advertising cookies.',
    sections: [
      [
        'On your device',
        'The app keeps your sign-in, your settings, and copies of your feed, your profile and your messages, so that they open quickly and without a connection.',
      ],
      [
        'In a browser',
        'In a browser, the same data is kept in its storage for this site. Clearing the storage signs you out.',
      ],
      ['When you sign out', 'All of this is removed from the device.'],
    ],
  },

  about: {
    title: 'About Vellora',
    intro:
      'Vellora brings Christians together: to talk, to pray, to sing, and to help when help is needed.',
    sections: [
      [
        'What you find here',
        'A feed of what your friends are thankful for and worried about, chats, events near you, music, a Bible quiz, a reading plan, and churches in your neighbourhood.',
      ],
      [
        'What we care about',
        'Faith grows among people. So we show you what your friends share, in the order in which they shared it, and leave it to you who sees what you write.',
      ],
    ],
  },

  'privacy-policy': {
    title: 'Privacy Policy',
    intro: 'What we know about you, why, and who else can see it.',
    sections: [
      [
        'What you tell us',
        'Your name, email address, mobile number, gender and birthday when you register, and the documents that show that you belong to a church. Later, whatever you add to your profile, post or write in a chat.',
      ],
      [
        'What your device tells us',
        'Its name and the address for its notifications. Your location only when you look for churches or places, and only if you allow it.',
      ],
      [
        'Who sees it',
        'You choose the audience of each post and of most things in your profile. Your church documents are seen by nobody but the people who check them. We don’t sell data.',
      ],
      [
        'Your rights',
        'You can read and correct your details in your profile and your account settings. Deleting your account there deletes them too.',
      ],
    ],
  },

  'help-support': {
    title: 'Help & Support',
    intro: 'Short answers to what members ask most.',
    sections: [
      [
        'I forgot my password',
        'Enter your email address on the sign-in page, tap "Continue" and then "Forgot Password?". We send you a 6 digit code, and you choose a new password.',
      ],
      [
        'No code arrives',
        'Look in your spam folder and check the spelling of your address. A code is valid for ten minutes; "Resend OTP" sends a new one.',
      ],
      [
        'My registration was interrupted',
        'Send the form again with the same email address and password. You continue with the step at which you stopped.',
      ],
      [
        'Somebody bothers me',
        'Open their profile and choose "Block" from the menu. They aren’t told. Posts that break the rules can be reported from the post’s menu.',
      ],
      ['Anything else?', 'Write to help@vellora.test. A person reads it.'],
    ],
  },

  'setting-privacy': {
    title: 'Settings & Privacy',
    intro: 'You decide what others see, and how often we get in touch.',
    sections: [
      [
        'Who sees a post',
        'Choose it above the text when you write: everyone, friends of your friends, your friends, or only you.',
      ],
      [
        'Who sees your profile',
        'Each entry of your About page has an audience of its own. Profile locking hides the whole page from people who aren’t your friends.',
      ],
      [
        'Notifications',
        'Comments, friend requests, birthdays and events can each be turned off in your account settings.',
      ],
      [
        'A break, or goodbye',
        'A deactivated account is hidden until you sign in again. A deleted one doesn’t come back.',
      ],
    ],
  },

  'about-christianity': {
    title: 'A faith for everyday life',
    intro:
      'Christianity began two thousand years ago with a few fishermen and a teacher from Nazareth. Today it is lived in every country of the world. These are the questions we hear most.',
    sections: faqs.map(({ question, answer }) => [question, answer]),
  },
};

/** The fonts of the app, which this server offers below `fonts`. */
const fonts = {
  Roboto: 'roboto/400Regular/Roboto_400Regular.ttf',
  RobotoMedium: 'roboto/500Medium/Roboto_500Medium.ttf',
  Gelasio: 'gelasio/500Medium/Gelasio_500Medium.ttf',
};
/**
 * Gives one font rule for each family. The key is the name that the style below has to use, and
 * the value is the rest of the address after `fonts/`. The address is relative and the style sits
 * inside the page, so the browser resolves it against the page's own address. A page one level
 * deeper would look for the fonts one level deeper too.
 */
const faces = Object.entries(fonts).map(
  ([family, file]) => `@font-face { font-family: ${family}; src: url(fonts/${file}) }`,
);

/**
 * Shared by all pages. The medium weight has a family of its own, because the font rules state no
 * weight, so headings choose it by name. The `font` shorthand also resets the weight to normal;
 * without that, the browser's default for headings would ask for bold, which none of these files
 * is declared to be. `overflow-wrap` breaks a long word that would otherwise stick out on a narrow
 * screen. The class `intro` is set by `html`, so the two must be renamed together.
 */
const style = `
  ${faces.join('\n  ')}
  body { margin: 0 auto; padding: 20px 20px 40px; max-width: 36rem; background: #fff; color: #1b1b1b;
    font: 0.9rem/1.6 Roboto, sans-serif; overflow-wrap: break-word }
  h1 { margin: 0 0 8px; font: 1.4rem/1.25 Gelasio, serif }
  h2 { margin: 24px 0 4px; font: 1rem/1.25 RobotoMedium, sans-serif }
  p { margin: 0 0 10px }
  .intro { color: #4a4a4a }`;

/**
 * Makes plain text fit to stand between tags. The ampersand has to come first: "a < b" becomes "a
 * &lt; b", and in the other order the ampersand of that new entity would be escaped again and the
 * reader would see the entity instead of the sign. Quotation marks stay as they are, so the result
 * is meant for the content of an element, not for the value of an attribute.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
/**
 * Only the text is escaped. The name is used as it is, twice, so it must be a bare tag name such
 * as "h2", without attributes.
 */
export const element = (name: string, text: string) => `<${name}>${escaped(text)}</${name}>`;

/** A web page with the given HTML in its body. */
export const webPage = (title: string, ...body: string[]) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
${element('title', title)}
<style>${style}
</style>
</head>
<body>
${element('h1', title)}
${body.join('\n')}
</body>
</html>
`;

/**
 * `webPage` escapes the title but puts the other parts into the body unchanged, so each text has
 * to be escaped here. The intro needs a class, which `element` can't add, and therefore calls
 * `escaped` itself. `flatMap` lays headings and paragraphs out in one flat list: the five sections
 * of `terms` have six paragraphs, which makes eleven elements, and twelve parts with the intro.
 */
const html = ({ title, intro, sections }: Page) =>
  webPage(
    title,
    `<p class="intro">${escaped(intro)}</p>`,
    ...sections.flatMap(([heading, ...paragraphs]) => [
      element('h2', heading),
      ...paragraphs.map((text) => element('p', text)),
    ]),
  );

/** The web pages that the app shows, by path. */
export const pages = new Map(Object.entries(contents).map(([path, page]) => [path, html(page)]));
