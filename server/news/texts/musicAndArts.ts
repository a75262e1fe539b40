/*
 * Keeps the stories that index.ts offers under 'Music & Arts'. The array is built once, when the
 * module loads, and newsTexts refers to that same array, so whoever sorts or changes it in place
 * changes it for all its readers. Places and pictures may recur, within the list and across
 * categories: two stories are set in Wrenford, and rain-on-window illustrates both the piano here
 * and the flood in helpingHands.ts. Neither can therefore serve as a key for a story.
 */
import type { NewsText } from './index.ts';

/**
 * The days run 0, 1, 3, 5, 7; gaps do no harm, since only the order counts. No two stories share a
 * day, so the clock time never decides here. If two did, the later one would go first, 18:30
 * before 10:20. Times have to be compared as numbers: hours carry no leading zero, and as text
 * '6:55' sorts after '18:30'. The texts are template literals, so quotation marks and line breaks
 * need no escape, but a backtick would. Because they can contain HTML, a literal ampersand or
 * less-than sign belongs in an entity.
 */
export const musicAndArts: NewsText[] = [
  {
    title: 'Choir wanted for people who can’t sing',
    location: 'Amberley Cross',
    day: 0,
    time: '6:55',
    top: true,
    pictures: ['choir'],
    text: `“All my life I have been asked to move my lips,” says Philip Mensah, plumber and bass. “Nobody asks that here.”

      There is one condition for joining Eunice Mwangi’s new choir: somebody must once have told you that you can’t sing. Fifty-two people have come. Several brought the name of the teacher.

      What does it sound like? The first evening, says Eunice, sounded like a farmyard in which something has happened. The fifth sounded like people. At the tenth they found a chord by accident and held on to it for so long that the caretaker came to see whether anybody was hurt.

      The first concert will be in the market hall. The audience is asked <b>not</b> to keep quiet.`,
  },
  {
    title: 'He has tuned the same piano for fifty years',
    location: 'Wrenford',
    day: 1,
    time: '18:30',
    top: true,
    pictures: ['piano', 'rain-on-window'],
    text: `Joel Fischer was nineteen when he first lifted its lid. The piano stood in the school hall, had three dead keys, and smelled of oranges. Somebody had hidden the peel in it.

      He has come back twice a year. He knows its moods: it sulks in February and is a little too cheerful in August. He has tuned it for six headmasters, for a wedding, for a school play with a real goat, and for a girl who practised the same eight bars for a whole winter and who is a pianist today.

      <i>“People believe that you put a piano right, and then it’s right,”</i> he says. <i>“But it’s made of wood. It wants to go back to being a tree. You come and remind it, kindly. And half a year later you come again.”</i>

      He puts the fork to his ear and listens for a while. Then he says that this is how he thinks of prayer.

      On his last visit he found orange peel under the lid. It was fresh.`,
  },
  {
    title: 'An unknown hymn turns up in a cookery book',
    location: 'Tarnwick',
    day: 3,
    time: '10:20',
    pictures: ['open-bible', 'bread-and-cup'],
    text: `It stood between the dumplings and the damson cheese: four verses and a tune, in pencil, with a stain of gravy on the second line.

      Librarian Esther Nowak found it in a box of donated books. Nobody knows who wrote it. The words speak of flour, of hands, and of “a table that is longer than the room”.

      The parish sang it last Sunday. It goes well with a full stomach.`,
  },
  {
    title: 'Forty kites and not one of them alike',
    location: 'Wrenford',
    day: 5,
    time: '13:35',
    pictures: ['kite', 'balloons'],
    text: `They were made of bed sheets, maps, wrapping paper and, in one case, a tax return. On each of them was written something that its maker wanted to let go of.

      “We thought that people would write one word,” says dancer Maya Morel, who had the idea. “Some wrote the whole kite full, on both sides.”

      At three the wind came in from the sea. Forty kites rose above the dunes, and for a moment everybody was silent. Then they got tangled, all forty of them, and it took until dusk to sort them out. Strangers knelt in the sand together and picked at each other’s knots.

      <i>“That wasn’t planned,”</i> says Maya. <i>“That was the better part.”</i>`,
  },
  {
    title: 'A street paints its own night sky',
    location: 'Oakhollow',
    day: 7,
    time: '19:50',
    pictures: ['city-at-dusk', 'starry-night'],
    text: `The lamps of Mill Lane had been broken for a month when somebody noticed the stars.

      The residents asked the council for three more weeks of darkness, and got them. Illustrator Noemi Silva drew the constellations on the house fronts with chalk, and next to each a name that the street had given it: the Big Pram, the Two Ladies, the Dog That Got Away.

      The lamps are on again. They go out at ten, by popular demand.`,
  },
];
