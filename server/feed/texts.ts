/*
 * Holds the invented content of the sample feed as plain data, with the types that describe it;
 * nothing here computes a value. seedFeed walks the posts from the last entry to the first and
 * turns each into a stored post, while dates, shares, likes and the authors of comments are worked
 * out from positions and ids. A post with too few comments of its own is filled up from the
 * comment list of its type, and some of those comments get answers from the general reply list.
 * Position therefore carries meaning: moving an entry changes its age and its numbers as well as
 * its place.
 */
import type { SceneName } from '../media/index.ts';

/** The name of a sample picture, or the path of a song or a video in the media folder. */
export type Medium = SceneName | `audio/${string}` | `video/${string}`;

/**
 * seedFeed replaces a missing link with an empty string, missing media and comments with empty
 * lists, and a missing audience with 3. The index of an entry decides the rest: index 10 is 4 +
 * 10³ = 1004 minutes old and has 30 % 7 = 2 shares. Index 2 is filled up to 40 comments, so an
 * entry inserted above it hands that role to another post. The seed also looks up posts by first
 * name to save them for Anna, and it fails if the last post by Naomi, Sofia, Joel, Nathan, Jonas,
 * Peter, Clara or Ingrid is taken out. An entry with audience 4 gets no likes or comments, even if
 * it lists some.
 */
export interface PostText {
  /** The author's first name, or "" for a guest. */
  by: string;
  /** 1 prayer request, 2 request for help, 3 testimony, 4 ordinary post. */
  type?: 1 | 2 | 3 | 4;
  /**
   * The seed hands this on together with the type and sets no default for either, so a missing
   * subject reaches addPost as a missing key, unlike a missing link. In the entries below, a
   * subject stands exactly where the type is 1, 2 or 3. The compiler does not check that pairing,
   * because both fields are optional on their own, so a new entry has to keep it by hand. A
   * subject does not identify a post: when FEED_POSTS asks for more posts than there are entries,
   * the repeated ones keep the subject of the entry they copy.
   */
  subject?: string;
  /**
   * Becomes the description of the post without any change. It can hold blank lines written as
   * \n\n, emoji, several scripts and addresses in the middle of a sentence, so code that shortens,
   * measures or displays it has to cope with all of these. Repeated posts take over the same text
   * under another author's name, which means that equal texts do not imply the same post.
   */
  text: string;
  /**
   * Becomes video_url as it stands, although it is free text and not one parsed address. Among the
   * entries below, one holds two addresses with a word between them and another has no scheme in
   * front, so passing the whole value to a URL parser would fail for both. Repeated posts keep the
   * link of the entry they copy, while their media are replaced.
   */
  link?: string;
  /**
   * The files of the post keep this order. fileFor first looks for a scene with the same name,
   * which gives an image and a thumbnail; anything else is taken as a path below media/ and gets
   * no thumbnail. So 'choir' is found as a scene, while 'audio/first-light.mp3' becomes
   * 'media/audio/first-light.mp3'. Because of that fallback, a picture name that matches no scene
   * would raise no error at run time and would turn into a path; the Medium type is what catches
   * the slip. Repeated posts ignore this list and take one to five neighbouring scenes instead.
   */
  media?: Medium[];
  /** Who can see the post: 1 friends of friends, 2 friends, 3 everyone, 4 only the author. */
  audience?: 1 | 2 | 3 | 4;
  /**
   * Comments of other members. The replies to a comment are written by the author and the other one in
   * turn.
   */
  comments?: Talk[];
}

/**
 * A plain string is a comment without answers; in the list form the first text is the comment and
 * the rest are its answers. discuss gives answers 1, 3, 5 to the author of the post and 2, 4, 6 to
 * the commenter, so the order of the texts decides who speaks. Comments are spread evenly between
 * the post and now, and answers fall before the next comment: with two talks on a post 60 minutes
 * old, the comments come after 20 and 40 minutes, and three answers to the second after 45, 50 and
 * 55. Guest posts should have plain strings, since their author id is 0.
 */
export type Talk = string | [comment: string, ...answers: string[]];

/** The sample posts, the newest first. */
export const postTexts: PostText[] = [
  {
    by: 'Daniel',
    text: 'Youth group tonight at seven! The fire is stacked behind the parish hall. Bring a jumper, a friend and anything that can be toasted on a stick.',
    media: ['campfire'],
  },
  {
    by: 'Grace',
    type: 1,
    subject: 'For my mother',
    text: 'Mum goes into hospital tomorrow for her new hip. She is calm, I am not. Please pray for steady hands and a quick recovery.',
    comments: [
      ['We have her on our list for tonight, and you too.', 'That helps more than you know.'],
      'I had the same operation in spring. I’m dancing again! Badly, but I always did.',
      [
        'I can sit with you while you wait.',
        'Please do. Entrance B, from eight.',
        'I’ll bring the crossword.',
      ],
    ],
  },
  {
    by: 'Anna',
    text: 'We tried the new harmonies for the first time this morning, and for one long chord nobody in the room was breathing. Thank you, altos. Thank you, tenors. Thank you, Joel, for turning the pages.',
    media: ['choir', 'piano'],
    comments: [
      'We heard you from the bakery. The queue stopped talking.',
      'That chord has been in our kitchen all day.',
      'Alto two here. I was breathing. Secretly.',
      [
        'Will you sing it at Easter too?',
        'If the basses learn to count to five.',
        'The basses have read this.',
      ],
      'So that’s what the empty bar was for!',
      'From the back row it sounded like one very large, very happy animal.',
      'I would have clapped, if it hadn’t been a psalm.',
      ['Which hymn was it?', 'Number 212, with a new coat.'],
      'The tenors would like this in writing, please.',
      'Somebody in my row forgot to cough, for the first time in years.',
      'I turned to my neighbour to say something, and found that I couldn’t.',
      [
        'I stood outside with my bicycle and didn’t dare to come in.',
        'Next time you come in. With the bicycle, if you must.',
        'It squeaks.',
        'In which key?',
        'I would say F.',
        'Then it can join the altos.',
        'It has never been so happy.',
        'Wednesday, half past seven. There is a stand for it in the hall.',
      ],
    ],
  },
  {
    by: 'Samuel',
    type: 2,
    subject: 'Two pairs of strong arms',
    text: 'The Castillos are moving to a second floor on Saturday, and the lift has other plans. We start at nine. There will be soup.',
    comments: [
      ['I’m there from nine, with gloves and a trolley.', 'You are the hero of the second floor.'],
      'My arms are weak, but I can carry lamps and tell people where to put things.',
      ['What kind of soup?', 'Lentil.', 'Then two of us are coming.'],
      'The piano isn’t moving too, is it?',
    ],
  },
  {
    by: 'Miriam',
    text: 'The picnic after the service grew and grew: first one blanket, then six, then somebody arrived with a kite.',
    media: ['picnic', 'kite', 'flowers'],
    comments: [
      [
        'Somebody has gone home with my blue bowl. It was full of plums.',
        'It is on our table. The plums are not.',
      ],
      'The kite is still in the lime tree. We wave to it every morning.',
    ],
  },
  {
    by: 'Joel',
    text: 'Practising the evening hymn. It is still a little slow in the middle, but the ending works.',
    media: ['audio/first-light.mp3'],
  },
  {
    by: 'Luke',
    text: 'A few seconds of quiet for everybody who is having a loud day.',
    media: ['video/evening-sea_q_low.mp4'],
    comments: [
      'I have watched it four times. The washing-up can wait.',
      ['Where is that?', 'Behind the boathouse in Saltmere, just before eight.'],
      'The dog sat down beside me and looked too.',
    ],
  },
  {
    by: 'Sarah',
    type: 3,
    subject: 'A job after thirteen months',
    text: 'I had stopped telling people about my applications, because I could not bear their kind faces any more. My Tuesday group went on praying anyway, without asking.\n\nYesterday the phone rang while I was peeling potatoes. I start on the first of the month, in a kindergarten ten minutes from home.\n\nIf you are in the middle of such a year: you are not forgotten. Write to me, I make good coffee, and I know how long an afternoon can be when nobody answers.',
    media: ['rainbow'],
    comments: [
      [
        'Your Tuesday group is crying into its tea. All seven of us!',
        'I’ll bring the cake next week. I can afford one.',
      ],
    ],
  },
  {
    by: 'Naomi',
    text: 'Four mornings of our walk to the coast. My feet have opinions. My heart is full.',
    media: ['mountains', 'stone-bridge', 'forest-path', 'lighthouse'],
    comments: [
      ['How many blisters?', 'Three. They have names.'],
      'That bridge! We had our first quarrel there, and our first picnic.',
      'Walk one hour for me. The bad knee says thank you.',
      ['Is there a bus back?', 'On Sundays, if it feels like it.'],
    ],
  },
  {
    by: 'Peter',
    text: 'The reading plan for the next season is finished. Twelve weeks, ten minutes a day, and nobody checks whether you skipped Leviticus.',
    link: 'https://readingplan.example.org/season',
    comments: [
      ['I skipped Leviticus last year. I have come to confess.', 'Week five. It waits for you.'],
      'Printed, and hung beside the kettle.',
    ],
  },
  {
    by: 'Hannah',
    text: 'Harvest festival in five pictures. The bread was gone before I could take a sixth.',
    media: ['wheat-field', 'bread-and-cup', 'vineyard', 'flowers', 'sheep'],
  },
  {
    by: '',
    type: 1,
    subject: 'My little boy',
    text: 'I am not a member of your church, but a neighbour said that you pray for people. My son is four and has been ill for two weeks. His name is Emil.',
    comments: [
      'You needn’t be. Emil is in our prayers from tonight.',
      'Our children have drawn him a ship. Where may we send it?',
      'Has a doctor seen him? Ours in Merrowfield takes calls in the evening too.',
    ],
  },
  {
    by: 'Anna',
    text: 'Class 2b asked me today whether God has a favourite colour. We settled on "all of them, on purpose".',
    media: ['stained-glass'],
    comments: [
      [
        'Mine says that it’s orange, “because somebody has to like it”.',
        'I’ll tell them on Monday. There will be a vote.',
      ],
    ],
  },
  {
    by: 'Thomas',
    text: 'Our trip to the island, from the first cup of coffee on the quay to the last song on the way home. 🚢🌊',
    media: [
      'harbour',
      'fishing-boat',
      'lighthouse',
      'picnic',
      'guitar',
      'family-at-sunset',
      'starry-night',
      'dove',
    ],
    comments: [
      ['Who is the captain with the sandwich?', 'My youngest. He steered for a whole minute.'],
      'I still have sand in my hymn book.',
      'Seasick on the way out, in love with the place on the way home.',
      'The last song was out of tune, and I wouldn’t change a note.',
    ],
  },
  {
    by: 'Priya',
    text: 'आज की प्रार्थना सभा के लिए आप सबका धन्यवाद। 🙏\n\nThank you all for tonight. My grandmother joined by telephone and understood every song.',
    media: ['candles'],
    comments: [
      [
        'Your grandmother knew verse four. Nobody knows verse four!',
        'She has told the whole street about it.',
      ],
      'धन्यवाद, Priya. It was good to be there.',
    ],
  },
  {
    by: 'Daniel',
    type: 2,
    subject: 'Wood for the new benches',
    text: 'I can build benches for the garden, but not out of thin air. If you have oak or larch lying in a barn, please ring me before you light the stove with it.',
    media: ['olive-tree', 'church-on-hill'],
  },
  {
    by: 'Ebba',
    text: 'We open the food pantry on Wednesdays too from now on. Everyone is welcome, nobody has to explain anything. Questions: pantry@vellora.test',
    media: ['bread-and-cup'],
    comments: [
      [
        'We have thirty jars of beans too many. May I bring them?',
        'Please. The side door is open from two.',
      ],
      'I came in spring to take something, and now I come to help. Thank you for that.',
      'Wednesdays I can drive.',
    ],
  },
  {
    by: 'Lydia',
    type: 3,
    subject: 'Ten years sober',
    text: 'Ten years today. Thank you to the man who sat next to me in the last row and said nothing at all, week after week, until I could.',
    comments: [
      ['Ten years! There is a candle on our table for each of them.', 'Now I’m crying at work.'],
    ],
  },
  {
    by: 'Caleb',
    text: 'First the film, then two pictures from just before the rain. Guess who had packed the umbrella and left it in the car.',
    media: ['video/morning_q_low.mp4', 'forest-path', 'rain-on-window'],
    comments: [
      'The umbrella had a lovely dry afternoon.',
      ['Which path is it? It looks like the one behind the mill.', 'That’s the one. Bring boots.'],
      'We heard you laugh as far as the car park.',
      'The second picture belongs on a wall.',
    ],
  },
  {
    by: 'Mateo',
    text: '¡Gracias a todos por venir! Cantamos, comimos y volvimos a cantar. Nos vemos el domingo. 🎶',
    media: ['guitar', 'raised-hands'],
    comments: [
      ['¡Qué noche! My voice is gone and I don’t miss it.', '¡Hasta el domingo!'],
      'I know ten words of Spanish now, and nine of them are food.',
    ],
  },
  {
    by: 'Ingrid',
    text: 'A small thing that helped me this week: before I answer an angry message, I say the other person’s name aloud, once, kindly. Three times out of four I then write something else.',
  },
  {
    by: 'Anna',
    type: 1,
    subject: 'For the teachers at our school',
    text: 'Two colleagues are ill and the rest of us are stretched thin. Please pray for patience, for warm voices, and for a photocopier that works before eight.',
  },
  {
    by: 'Kofi',
    text: 'Somebody turned thirty and pretended not to know about the balloons.',
    media: ['birthday-cake', 'balloons'],
  },
  {
    by: 'Sofia',
    text: 'The bells are back! After four months in the workshop they rang at noon, and half the market stood still and looked up.',
    media: ['bell-tower'],
  },
  {
    by: 'Haruto',
    text: '今日もありがとうございました。\n\nMy first Sunday here. I understood perhaps half of the sermon and all of the soup.',
    media: ['city-at-dusk'],
  },
  {
    by: 'Elias',
    type: 2,
    subject: 'A lift on Sunday mornings',
    text: 'Mrs. Weber from Mill Lane would love to come again, but the bus does not run before ten. She is punctual, cheerful and brings peppermints. Who has a free seat?',
  },
  {
    by: 'Clara',
    text: 'Recipe, as promised to at least nine people on Sunday. Five hundred grams of flour, a packet of dry yeast, two spoons of honey, a pinch of salt, three hundred millilitres of warm milk, eighty grams of butter.\n\nKnead until you have told the dough everything that is on your mind. Let it rest for an hour, and rest too. Plait it, brush it with an egg, and bake it for half an hour at 180 degrees.\n\nIt keeps for three days. I have never been able to prove that.',
    media: ['bread-and-cup', 'flowers', 'wheat-field'],
  },
  {
    by: 'Selma',
    text: 'Night watch at the harbour. No wind, no waves, more stars than I could thank anyone for.',
    media: ['starry-night', 'harbour'],
  },
  {
    by: 'Daniel',
    text: 'Note to myself: ring Dad, measure the chapel door, stop saying yes on Thursdays.',
    audience: 4,
  },
  {
    by: 'Amara',
    type: 3,
    subject: 'The letter',
    text: 'My brother and I had not spoken for six years. At Easter I wrote him a letter and kept it in my bag until it was quite soft. He answered within two days. He is coming in June, with a daughter I have never met.',
    media: ['family-at-sunset'],
  },
  {
    by: 'Jonas',
    text: 'Snow on the roofs and the heating has failed, so the service was short, warm and mostly sung. ❄️',
    media: ['snow-village', 'candles', 'choir', 'church-on-hill', 'piano', 'bell-tower'],
  },
  {
    by: 'Anna',
    text: 'My three favourite pages for learning a new alto part at the kitchen table, while the cake is in the oven.',
    link: 'https://choir.example.org/alto and https://sheets.example.org/easter',
    media: ['open-bible'],
  },
  {
    by: 'Leah',
    text: 'Does anyone know a good children’s book about Ruth and Naomi? My niece wants to hear the story every night, and mine has grown a camel, two pirates and a bakery.',
  },
  {
    by: 'Noah',
    type: 1,
    subject: 'Final exams',
    text: 'Seven of us from the student group are sitting our exams this week. Pray that we remember what we learned and forget what we merely feared.',
    media: ['open-bible', 'sunrise-hills'],
  },
  {
    by: 'Nathan',
    text: 'Open rehearsal of the brass band in the park on Friday at six. You may sing along. You may also just eat ice cream.',
    media: ['audio/one-table.mp3'],
  },
  {
    by: 'Naomi',
    text: 'صباح الخير يا أصدقاء! أتمنى لكم يوماً مليئاً بالسلام.\n\nGood morning, friends. A day full of peace to you.',
    media: ['oasis'],
  },
  {
    by: 'Ruth',
    text: 'Three weeks in this town and already two people have brought me jam. I think I shall stay.',
    media: ['flowers'],
    audience: 1,
  },
  {
    by: 'Isaac',
    text: 'The old footbridge is open again. Sixty volunteers, four weekends, one very proud mayor.',
    media: ['stone-bridge', 'forest-path', 'waterfall', 'sheep', 'picnic'],
  },
  {
    by: 'Marta',
    type: 2,
    subject: 'Cots and prams',
    text: 'Two families with newborn babies arrive on Monday with one suitcase each. We are looking for a cot, a pram and small warm things. Leave them at the parish office or write to welcome@vellora.test.',
  },
  {
    by: 'Anna',
    text: 'Ten children, one donkey, no script. The nativity play went exactly as it did the first time: nothing as planned, and everybody moved to tears.',
    media: ['starry-night', 'sheep', 'candles', 'snow-village'],
  },
  {
    by: 'Andrew',
    text: 'I planted this tree with my grandfather when I was six. This morning my son hung his first swing on it.',
    media: ['olive-tree'],
  },
  {
    by: 'Joy',
    text: 'Ẹ káàárọ̀!\n\nGood morning from the studio. The kettle sings, the weather is undecided, and the first song is for everybody on the early bus. 🌸',
    media: ['flowers', 'dove'],
  },
  {
    by: 'Philip',
    type: 3,
    subject: 'Found again',
    text: 'Forty years ago I lost my father’s Bible on a train. Last week a stranger rang: she had bought it in a second-hand shop two countries away and found our address under the cover. Inside lay the ticket.',
    media: ['open-bible'],
  },
  {
    by: 'Daniel',
    text: 'The benches are finished, and Anna has already fallen asleep on one. I call that a successful inspection.',
    media: ['church-on-hill', 'flowers', 'olive-tree'],
  },
  {
    by: 'Oscar',
    text: 'Bom dia! O sol chegou antes de nós.',
    media: ['video/morning_q_low.mp4'],
  },
  {
    by: '',
    type: 1,
    subject: 'Before the judge',
    text: 'On Thursday it will be decided whether my family may stay in this country. Please keep us in your prayers. We have been happy here.',
  },
  {
    by: 'Simon',
    text: 'Up at four, on the ridge by six. I had prepared a short reflection and then read none of it.',
    media: ['sunrise-hills', 'mountains'],
  },
  {
    by: 'Eunice',
    text: 'Grandmother’s rule for guests: if there are more people than chairs, the day is going well.',
    media: ['picnic', 'birthday-cake', 'family-at-sunset'],
  },
  {
    by: 'Anna',
    text: 'Things I want to remember from this year, before it gets away.',
    media: ['choir', 'harbour', 'kite', 'vineyard', 'rainbow', 'raised-hands', 'birthday-cake'],
    audience: 2,
  },
  {
    by: 'Salome',
    text: 'The town’s night of open churches: nine doors, nine kinds of music, one map. All of it free.',
    link: 'www.openchurches.example.org',
    media: ['city-at-dusk', 'stained-glass'],
  },
  {
    by: 'Felix',
    type: 2,
    subject: 'German, once a week',
    text: 'Six people in our language café would like to talk more than the timetable allows. You need no training, only an hour and some patience with the word “doch”.',
  },
  {
    by: 'Paula',
    text: 'Between two showers. I will spare you the forty other pictures.',
    media: ['rain-on-window', 'rainbow'],
  },
  {
    by: 'Martin',
    text: 'A tune that has been following me about since Tuesday. Now it can follow you.',
    media: ['audio/lanterns-home.mp3'],
  },
  {
    by: 'Ada',
    type: 1,
    subject: 'Thank you, and please go on',
    text: 'The operation went well. Two more weeks until we know everything. Your cards cover the whole window sill.',
    media: ['flowers'],
  },
  {
    by: 'George',
    text: 'Καλημέρα σε όλους και καλή εβδομάδα! The sea is as blue as they told us.',
    media: ['fishing-boat', 'harbour', 'lighthouse'],
  },
  {
    by: 'Daniel',
    text: 'Question for the parents: is it normal that eleven teenagers eat nineteen pizzas and then ask what there is for supper?',
  },
  {
    by: 'Stephen',
    type: 3,
    subject: 'Peace with the piano',
    text: 'At nine I was told that I had no ear for music. At fifty-three I played the offertory on Sunday. Two wrong notes. I have kept both.',
    media: ['piano'],
  },
  {
    by: 'Gideon',
    text: 'Winter camp, seen by somebody who was not allowed to hold the map.',
    media: ['snow-village', 'mountains', 'campfire', 'starry-night'],
  },
  {
    by: 'Anna',
    text: 'If you sing in the shower, you can sing in our choir. Wednesdays at half past seven; the shower is optional.',
    media: ['raised-hands'],
    audience: 3,
  },
  {
    by: 'Tobias',
    text: 'Everything you always wanted to ask about beekeeping: Saturday at three behind the rectory. Veils are provided, courage is not.',
  },
  {
    by: 'Helena',
    text: 'The waterfall is louder than the youth group. I have measured it.',
    media: ['waterfall', 'forest-path'],
  },
  {
    by: 'Rosa',
    type: 2,
    subject: 'Who understands boilers?',
    text: 'Ours says E4 and then sighs. The plumber can come in eight days, the toddlers’ group meets on Monday.',
  },
  {
    by: 'Judith',
    text: 'A white dove sat on the pulpit for the whole sermon. Our pastor claims that it was not arranged. 🕊️',
    media: ['dove'],
  },
  {
    by: 'Adam',
    text: 'Grape harvest at my uncle’s. Purple hands, purple shoes, one purple dog.',
    media: ['vineyard', 'picnic', 'sheep', 'family-at-sunset', 'campfire'],
  },
  {
    by: 'Nina',
    type: 1,
    subject: 'For everyone on night duty',
    text: 'Nurses, drivers, bakers, people at the ends of telephones: tonight we light a candle for you at nine. Write a name below and we shall read it out.',
    media: ['candles', 'city-at-dusk'],
  },
  {
    by: 'Victor',
    text: 'Bardzo dziękuję za piękny wieczór. The dumplings were my aunt’s. The praise belongs to her, the burnt ones were mine.',
  },
  {
    by: 'Anna',
    text: 'New here! I sing, I bake, and I shall certainly press the wrong button a few times. Hello, everybody.',
    media: ['birthday-cake'],
  },
];

/** Comments for posts that have none of their own, by the type of the post. */
export const commentTexts: Record<1 | 2 | 3 | 4, string[]> = {
  1: [
    'Praying with you, tonight and tomorrow.',
    'You are not alone in this.',
    'We have lit a candle at our kitchen window.',
    'Amen. 🙏',
    'Our whole house group is thinking of you.',
    'Please tell us how it goes.',
    'God hold you in his hand.',
    'I shall ring you this evening, if I may.',
    'Our children have added it to their evening prayers.',
    'There is soup on your doorstep. Don’t argue.',
    'I know that kind of waiting. I’m waiting with you.',
    'Psalm 121, every morning until it is over.',
    'Lord, have mercy. We are here if you need anything.',
    'Thinking of all of you tonight.',
  ],
  2: [
    'Count me in!',
    'I have a free afternoon. Just tell me where.',
    'My brother and I can both come.',
    'I shall ask around at work.',
    'Done, check your messages.',
    'I can’t this time, but I shall bring a cake.',
    'Give me a ring, we will find a way.',
    'I know somebody who knows somebody. Wait until tomorrow.',
    'Is after five all right? Then I’m yours.',
    'I have put it up at the bakery, beside the till.',
    'We did this last year. It went better than anybody thought!',
  ],
  3: [
    'What a gift. Thank you for telling us.',
    'I read this twice, and then aloud at supper.',
    'Glory to God!',
    'I had tears in my eyes, and I was on the bus.',
    'This gives me courage for my own story.',
    'I am so glad for you!',
    'May I read this aloud in our group?',
  ],
  4: [
    'This made my morning. Thank you!',
    'You always find the right words.',
    '❤️❤️❤️',
    'I needed exactly this today.',
    'My grandmother would have loved it.',
    'That is so like you. 😄',
    'Wonderful!',
    'I have just shown this to my whole office.',
    'And I was at home with a cold. Typical.',
    'God bless you all.',
    'Why do I only ever hear of these things afterwards?',
    'More of this, please.',
    'The little ones are still talking about it.',
    'Peace be with you.',
    'I laughed so loudly that the cat left the room.',
    'So good to see all of you well.',
    'Next time I shall be there. Hold me to it!',
    'I can almost smell it from here.',
    'Thank you for taking us along.',
    'My children are asking when we can come again.',
    'This belongs on the notice board.',
    'Greetings from the far end of the country!',
    'Who would have thought it a year ago?',
    'I am saving this for a grey day.',
    'You have a gift, do you know that?',
    'Now I have a song in my head.',
    'That takes me straight back to my own first time.',
    'Gracias, amigos. 🌞',
    'Our pastor beamed when he saw it.',
    'I have read it to Mum, she sends her love.',
    'A good reason to get up early.',
    'How do you always manage that?',
    'Small things, great joy.',
    'I am grateful for this community.',
    'Even my teenager says “nice”. That is the highest mark.',
    'Is there more where that came from?',
    'Such a warm feeling, right down to my toes.',
    'Danke! Das hat gutgetan.',
    'You can see how much love went into it.',
    'Amen, and pass the biscuits.',
  ],
};

/**
 * Answers for the generated comments, shared by all four types of post. One counter runs through
 * the list for the whole seeding, from the oldest post to the newest, and starts again after the
 * last text: with 15 texts, the sixteenth answer repeats the first. Adding or removing a text
 * therefore shifts the answers of many posts. On a post by a member, every third generated comment
 * gets one or two answers: the first has one, the fourth has two. The second of two is spoken by
 * the commenter and not by the author of the post, so each text should suit either voice. The list
 * must not be empty, or the answers would have no text.
 */
export const replyTexts = [
  'Thank you, that is very kind of you.',
  'It does me good to read that.',
  'What would we do without you?',
  'Bless you!',
  'See you on Sunday. 👋',
  'I shall pass that on.',
  '❤️',
  'Now you have made me smile.',
  'Come and see for yourself!',
  'Spoken like a true friend.',
  'You too, and your whole house.',
  'I thought of you when I wrote it.',
  'Tell me more when we meet.',
  '🙏',
  'It wouldn’t be the same without you.',
];

/**
 * The choices for a report, each with a number, a short title and a sentence that explains it. The
 * number is written out and is not the position in the array: id 4 stands at index 3, so a reason
 * has to be found by its id and not by indexing. Because the ids are explicit, entries can change
 * places without changing their numbers, but a new entry needs a number that is still free, which
 * the compiler does not check. The last entry is the catch-all for whatever the five before it do
 * not cover. Seeding the feed does not read this list.
 */
export const reportReasons = [
  {
    id: 1,
    title: 'It hurts or threatens somebody',
    description: 'Insults, threats or contempt for a person or a group.',
  },
  {
    id: 2,
    title: 'It is not true',
    description: 'Claims that mislead people, or a made-up call for donations.',
  },
  {
    id: 3,
    title: 'It is advertising',
    description: 'Sells something, or sends people to pages that do.',
  },
  {
    id: 4,
    title: 'It is not fit for children',
    description: 'Shows nudity, cruelty or other things that do not belong here.',
  },
  {
    id: 5,
    title: 'It breaks a confidence',
    description: 'Shows or tells something private without that person’s consent.',
  },
  { id: 6, title: 'Something else', description: 'It troubles you for another reason.' },
];
