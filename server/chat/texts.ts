/*
 * Sample conversations for the local server, written as short scripts that are turned into
 * messages in `seed.ts`. Most lines are plain strings with a marker for the side, and the two
 * helpers build entries whose message is an image or JSON. `add` walks through a script twice:
 * once to work out when each line was written, counting back from `age`, and once to add the
 * messages. Nothing there changes the scripts, so the same array can be seeded again after a
 * reset.
 */
import { packingList, sceneImage, type SceneName, voiceNote } from '../media/index.ts';

/**
 * A conversation between two sample members. Lines of the first member begin with ">", and those of the second
 * with "<". An empty line means that at least a night passes.
 */
export interface Talk {
  /** The first names of the two members. */
  between: [string, string];
  /** Minutes since the last line. */
  age: number;
  /** How many of the last lines their receiver hasn't read yet. */
  unread?: number;
  /**
   * The first two characters of a string are cut off, so a marker and one space must come before
   * the text. Whatever doesn't start with ">" counts as the second member's line. An empty line
   * adds no message but keeps its index, which sets the length of the pause: at index 7 it is 17
   * hours × (1 + 7 % 5) = 51 hours. Empty lines also count towards `unread`. The last line
   * shouldn't be empty, or the last message would be older than `age` by that pause.
   */
  lines: (string | Thing)[];
}

/** A message that isn't a text, such as a picture. */
export interface Thing {
  /**
   * The same markers as in the strings, but as a field, since an object has no text to read them
   * from. ">" makes the first name in `between` the sender and the second the receiver, and "<"
   * the other way round. So swapping the two names in `between` turns every message of the
   * conversation around, including these.
   */
  by: '>' | '<';
  type: string;
  message: string;
}

/**
 * Both helpers are constants that the literal of `talks` calls while the module loads, so they
 * have to stay above it. The image is therefore made once, and seeding again uses the same string.
 * The type and the message go into the chat message unchanged, whereas a plain string gets type
 * "1" in `thingOf`.
 */
const picture = (by: Thing['by'], name: SceneName): Thing => ({
  by,
  type: '5',
  message: sceneImage(name),
});
/**
 * For content that is an object, which has to become JSON because `message` is a string. Don't use
 * it for content that is a string already: JSON.stringify would put a second pair of quotes around
 * it. That is why the voice note in the conversation between Joel and Anna is written out as an
 * object with its own `by`, `type` and `message`.
 */
const thing = (by: Thing['by'], type: string, content: object): Thing => ({
  by,
  type,
  message: JSON.stringify(content),
});

/**
 * Times are counted from the end, with one to four minutes between ordinary lines. The five lines
 * of Samuel and Daniel fall at minutes 1, 5, 8, 10 and 11; with an age of 38, the first message is
 * 48 minutes old and the last 38. Adding a line moves the earlier ones further into the past. With
 * `unread: 2`, the lines at index 3 and 4 get status 1 and the others 3, whoever wrote them. The
 * order of the conversations isn't by age, but it decides the running number in the message ids.
 */
export const talks: Talk[] = [
  {
    between: ['anna', 'daniel'],
    age: 14,
    lines: [
      '> Hello Daniel, it’s Anna from the choir. Grace says you can mend things made of wood?',
      '< Most things. What is it?',
      '> The little lectern in the children’s room. One leg came off on Sunday.',
      '< Came off, or was taken off?',
      '> There may have been a sword fight.',
      '< Ha. I’ll come on Thursday after work.',
      '> You are a treasure. The key is with Sofia next door.',
      '',
      '< Done. I put a second screw into every leg, in case of further wars.',
      '> It stands better than before! The children want to thank you themselves.',
      '< Tell them I take payment in drawings.',
      '',
      '> You have been paid. Thirteen drawings, ten of them are dragons.',
      picture('>', 'kite'),
      '< That one goes on the wall of the workshop.',
      '',
      '> Are you coming to the harvest lunch? I’m writing the list.',
      '< Yes, with my mother. She asks what she may bring.',
      '> Her groundnut stew, please. People still talk about last year.',
      '< She pretends not to be pleased.',
      '> Thirty-two people so far. Do we have enough tables?',
      '< Eight in the hall, three in the cellar. One of those wobbles.',
      '> I know somebody who can mend that.',
      '< I walked right into it, didn’t I?',
      '',
      '< Tables are up. I left the cloths on the piano.',
      '> And I found them there at once, thank you!',
      '> Could you read the psalm at the beginning? Thomas has lost his voice.',
      '< Which one?',
      '> 65. “You crown the year with your bounty.”',
      '< Gladly.',
      '',
      '> That was a good day. Your mother danced!',
      '< She says it was the bread. I say it was Kofi’s drum.',
      '> Both, then.',
      '',
      '< Anna, do you have the telephone number of the piano tuner?',
      thing('>', '4', { firstName: 'Joel Fischer', phoneNumbers: [{ number: '+91 90000 00009' }] }),
      '< Thank you. The one in the youth room sounds like rain in a bucket.',
      '> Joel will cry. Then he will make it better.',
      '',
      '< He cried. It is better.',
      '',
      '> How is your mother? Miriam said she was at the hospital.',
      '< Only about her eyes. She can read the hymn numbers again, and complains that they are too high.',
      '> Thank God! Tell her I’ll come on Saturday with cake.',
      '< She has put the kettle on already.',
      '',
      '> Did I leave my blue scarf with you?',
      '< On the coat hook, beside the saw. It smells of pine now.',
      '> There are worse things to smell of.',
      '',
      '< Youth group wants to build a raft. An actual raft.',
      '> And what did you say?',
      '< That I need to measure the pond first.',
      '> So yes.',
      '< So yes.',
      '',
      '> Four ducks and one captain? How did it go?',
      '< It floated for a whole minute. Then Noah stood up.',
      picture('<', 'fishing-boat'),
      '> I’m laughing in the middle of the market.',
      '',
      '< Are we still singing in the nursing home tomorrow?',
      '> Yes, at three. They asked for the old evening songs.',
      '< I’ll bring the guitar and my good shoes.',
      '> The good shoes are important.',
      '',
      '< Mrs. Hartley held my hand through all of “Still waters”. I won’t forget that.',
      '> Neither will she. She told the nurse that her grandson plays the guitar.',
      '< Then I’m her grandson on Tuesdays.',
      '',
      '> The rota for next month is on the board. You are down for the sound desk on the 12th.',
      '< I can’t on the 12th, I’m at my cousin’s wedding. May I swap with Kofi?',
      '> He says yes if you take the 26th.',
      '< Done.',
      '',
      '> Good morning! The hall is open from nine. Can you bring the long ladder?',
      '< Good morning. Ladder is on the roof of the car already.',
      '> Where do we meet?',
      thing('<', '7', { coords: { latitude: 12.9716, longitude: 77.5946, accuracy: 12 } }),
      '< At the side door, there is room to park.',
      '> Perfect. I have coffee and Miriam’s rolls.',
      '< On my way.',
    ],
  },
  {
    between: ['grace', 'anna'],
    age: 3,
    unread: 3,
    lines: [
      '> Anna, can you take the second sopranos tonight? I’ll be ten minutes late.',
      '< Of course. From the beginning?',
      '> From the middle part. They always sleep there.',
      '',
      '< They are awake now!',
      '> I heard it from the street. Wonderful!',
      '',
      '> The new notes are here.',
      '> Could you print twenty? Mine has decided to print only hats.',
      '> Not hats. Harts. No: HALVES. Half pages!',
    ],
  },
  {
    between: ['miriam', 'anna'],
    age: 52,
    unread: 1,
    lines: [
      '< Do you have rolls left for tomorrow? About forty?',
      '> For you always. Plain or with seeds?',
      '< Half and half, please.',
      '> I’ll put them behind the back door at seven. Don’t let the cat see.',
    ],
  },
  {
    between: ['anna', 'samuel'],
    age: 190,
    lines: [
      '> Samuel, does the 14 still go past the hospital on Sundays?',
      '< Every half hour. I drive it myself this week.',
      '> Then Ruth and I will take the one at ten.',
      '< Sit on the left, the bay looks best in the morning.',
    ],
  },
  {
    between: ['priya', 'anna'],
    age: 60 * 7,
    lines: [
      '> The sign-up page for the summer camp works now. Could you try it with an odd name?',
      '< I tried “Äzğür O’Brien-Smith the Third”.',
      '> And?',
      '< He is coming. He doesn’t eat nuts.',
      '> Best tester ever.',
      thing('>', '8', packingList),
      '< Thank you! I’ll hand it out on Sunday.',
    ],
  },
  {
    between: ['joel', 'anna'],
    age: 60 * 26,
    lines: [
      '< How is the tune for the children coming along?',
      { by: '>', type: '10', message: voiceNote },
      '< Five notes, even I can do that! May we sing it on Sunday?',
      '> I had hoped you would ask.',
    ],
  },
  {
    between: ['anna', 'naomi'],
    age: 60 * 30,
    lines: [
      '> Which flowers last longest in a warm church?',
      '< Carnations. People laugh at them, and then they stand there for two weeks.',
      picture('<', 'flowers'),
      '> Carnations it is.',
    ],
  },
  {
    between: ['esther', 'anna'],
    age: 60 * 53,
    lines: [
      '> The book that you wanted is back. It smells of a campfire, I’m sorry.',
      '< That makes it better. I’ll come by on my way home.',
    ],
  },
  {
    between: ['anna', 'peter'],
    age: 60 * 75,
    lines: [
      '> The light above the stairs flickers again.',
      '< Please don’t touch it.',
      '> I have touched it.',
      '< Anna.',
      '> With a broom!',
      '< I’m coming now.',
    ],
  },
  {
    between: ['lydia', 'anna'],
    age: 60 * 24 * 6,
    lines: [
      '> I looked at the lease for the hall. Paragraph 7 is the only one to talk about.',
      '< In simple words?',
      '> They may not raise the rent without telling you three months before.',
      '< What do we owe you?',
      '> A seat near the stove in winter.',
    ],
  },
  {
    between: ['sofia', 'anna'],
    age: 60 * 24 * 11,
    lines: [
      '> How do you say “welcome” in Tigrinya? There is a new family on Sunday.',
      '< Rahel knows! I’ll ask her.',
      '< “Merhaba” works, she says, and a smile works too.',
      '> I’ll begin with the smile. Thank you!',
    ],
  },
  {
    between: ['thomas', 'anna'],
    age: 60 * 24 * 40,
    lines: [
      '> Pumpkins. I have pumpkins. Does anybody need pumpkins?',
      '< How many?',
      '> Yes.',
      '< The harvest lunch thanks you!',
    ],
  },
  {
    between: ['samuel', 'daniel'],
    age: 38,
    unread: 2,
    lines: [
      '< Is there still a seat on the bus to the lake on Saturday?',
      '> Two. One of them is beside Pablo, who sings.',
      '< I’ll take that one.',
      '> Brave man.',
      '> Half past eight at the church. Bring a hat.',
    ],
  },
  {
    between: ['daniel', 'joel'],
    age: 60 * 20,
    lines: [
      '> The piano in the youth room. Bring tissues.',
      '< What have they done to it?',
      '> There was a coin in it. And a sock.',
      '< I’ll be there at four.',
    ],
  },
  {
    between: ['mateo', 'daniel'],
    age: 60 * 24 * 4,
    lines: [
      '> The old apple tree has to go, sadly. Do you want the wood?',
      '< Yes, please! It turns into the best spoons.',
      '> Then save one for me.',
    ],
  },
  {
    between: ['naomi', 'ruth'],
    age: 95,
    unread: 1,
    lines: [
      '> Welcome to Larkmere, Ruth! Have you found the good bakery yet?',
      '< Miriam’s? I go there twice a day.',
      '> Then you live here now.',
      '> Some of us walk along the harbour on Wednesdays. Come with us?',
    ],
  },
  {
    between: ['ruth', 'samuel'],
    age: 60 * 49,
    lines: [
      '> Thank you for waiting this morning. I’ve never seen a bus do that.',
      '< You were running with a cake. One waits for cake.',
    ],
  },
];
