/*
 * Holds the stories that index.ts files under 'Young & Old', as constant data without any logic.
 * The array's type is what guards it: a misspelt picture name or a missing title stops the type
 * check. A time such as 25:70 would pass, though, because the type asks only for two numbers
 * around a colon. The prose keeps to relative times like 'last week' and 'a year ago', which suits
 * stories whose age is a number of days. A calendar date in a text would drift away from that age.
 */
import type { NewsText } from './index.ts';

/**
 * Day 1 with 17:40 means yesterday at twenty to six in the evening. The days go 0, 1, 2, 4, 6, so
 * a story of today goes to the front with day 0, and the entries behind it can stay as they are.
 * Being a top story depends on the flag and not on the position, so moving an entry doesn't change
 * it. Each text begins right after its opening backtick, which keeps a line break out of its
 * start. Paragraphs need a whole empty line between them: the first story has four such lines and
 * thus five paragraphs.
 */
export const youngAndOld: NewsText[] = [
  {
    title: 'Oldest member of the youth group is eighty-one',
    location: 'Larkmere',
    day: 0,
    time: '7:20',
    top: true,
    pictures: ['campfire', 'guitar'],
    text: `Edda came for the marshmallows and stayed for the arguments. She had seen the fire from her kitchen window, put on a coat over her dressing gown and asked whether there was a free log.

      That was a year ago. Since then she hasn’t missed an evening. She has lost at cards, won at darts, and explained to a dozen teenagers what a party line was. They have explained to her what a party line is now.

      “She asks real questions,” says Tessa, who is fifteen. “Not how school is. She asks what I’m afraid of.”

      And what does Edda get out of it? She thinks for a while. <i>“At my age, people are careful with you,”</i> she says. <i>“These aren’t. It’s wonderful.”</i>

      The statutes allow members from twelve to twenty-five. Daniel Osei, who leads the group, has looked at them closely. “It doesn’t say twenty-five what.”`,
  },
  {
    title: 'Three all, and both sides carry the goalkeeper home',
    location: 'Fennbridge',
    day: 1,
    time: '17:40',
    top: true,
    pictures: ['football'],
    text: `It was the last minute, it was three to two, and Elmsworth’s goalkeeper had tied his shoelaces to each other.

      Fennbridge’s striker stood alone before the empty goal. She looked at the ball. She looked at the goalkeeper. Then she sat down on the grass and undid his knot.

      When he was on his feet again, she shot. He nearly had it. Both teams carried him off the pitch.

      Coach Pablo Reyes says that in forty years he has never been so proud of a draw. The league has no prize for such a thing. The bakery has: thirty buns, to be shared.`,
  },
  {
    title: 'The cake for those whose birthday nobody knows',
    location: 'Merrowfield',
    day: 2,
    time: '15:00',
    pictures: ['birthday-cake', 'balloons'],
    text: `The people in the home on Station Road have fled from four countries. Seven of them don’t know on which day they were born. Their papers say the first of January, all of them.

      “That’s a date for the authorities,” says pharmacist Hannah Marchand. “It isn’t a birthday.”

      So they chose some. One took the day on which he had crossed the border. One took the day of her first snow. A boy of nine took <b>every</b> Saturday, and was talked down to one.

      The first party was last week. There were candles. How many? “Enough,” said the birthday boy, who is about seventy, and blew them out.`,
  },
  {
    title: 'Twelve children, two grandmothers and a bell',
    location: 'Thistledown',
    day: 4,
    time: '7:45',
    pictures: ['forest-path', 'flowers'],
    text: `The walking bus has no wheels and is always on time. It starts at half past seven at the upper farm, with one child and one grandmother, and has twelve children by the time it reaches the school.

      At each stop the bell rings. Whoever is late is waited for; whoever is sad walks at the front and may ring it.

      Since it began, there are nineteen fewer cars in the lane every morning. The hedgehogs have been informed.`,
  },
  {
    title: 'Class 4b reads to whoever can’t sleep',
    location: 'Larkmere',
    day: 6,
    time: '19:10',
    pictures: ['flowers', 'open-bible'],
    text: `Hospital evenings are long. Visitors have gone, supper was at five, and the ceiling has been read to the end.

      This is when the children come. Two by two they go from room to room, each with a book of their own choice. There is a lot about dragons. A retired professor of law has asked for the dragon to be acquitted, and class 4b is working on it.

      “I used to read fast, to get it over with,” says Ben, aged ten. “Mr Haas says that I should read so that it <i>isn’t</i> over. He wants to know how it ends, but not today.”

      Mr Haas goes home next week. He has asked whether the class also makes house calls.`,
  },
];
