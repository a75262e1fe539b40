/*
 * Supplies the stories of one news category as plain data, which index.ts imports and lists under
 * 'Helping Hands' in newsTexts. The import in the other direction is for the type only and is
 * erased before the code runs, so the two modules don't wait for each other while loading. A
 * story's age is a count of days plus a clock time, not a date, so the entries don't need new
 * dates as time passes. The type checks the shape of each entry and the names of its pictures,
 * while the order is left to whoever edits the array.
 */
import type { NewsText } from './index.ts';

/**
 * The newest story comes first: the day climbs from 0 through 1, 2 and 3 to 9, and a new story
 * belongs in front of the first older one. One from five days ago, for instance, goes between the
 * garden shed (3) and the flood (9). Stories that aren't top ones leave that field out, because
 * its type allows true but not false. An empty line in a text starts a new paragraph, so the HTML
 * list of mended things stays on one line: an empty line inside it would cut it in two. The
 * indentation of later paragraphs is part of the string.
 */
export const helpingHands: NewsText[] = [
  {
    title: 'The repair table has mended its thousandth thing',
    location: 'Fennbridge',
    day: 0,
    time: '6:15',
    top: true,
    pictures: ['repair'],
    text: `It was a radio. It had belonged to somebody’s grandfather, it had fallen off a shelf, and it had been silent since the funeral.

      Peter Castillo opened it, said “hm” several times, and asked for a piece of wire. Twenty minutes later the whole parish hall heard the end of a football match.

      The repair table stands there twice a month. Whoever knows how things work sits on one side, whoever has something broken sits on the other. The rule is that <b>both</b> hold the screwdriver: nobody goes home without having learned something.

      A thousand things in three years, then. Peter has kept a list:

      <ul><li>212 lamps</li><li>167 toasters</li><li>94 bicycles</li><li>1 accordion</li><li>1 marriage, “but that was the coffee corner”</li></ul>

      What couldn’t be mended? “Four umbrellas,” he says. “Umbrellas don’t want to be helped.”`,
  },
  {
    title: 'Soup, and no questions',
    location: 'Oakhollow',
    day: 1,
    time: '12:10',
    top: true,
    pictures: ['soup', 'bread-and-cup'],
    text: `At half past ten, the pot goes on. At noon the door opens. Nobody asks who you are, whether you need it, or why you have come. There is a bowl, there is a spoon, there is a chair.

      “At first we had two tables, one for guests and one for helpers,” says Caleb Navarro, who cooks. “That lasted for a week. Then we couldn’t tell any more who was who.”

      A retired judge peels the carrots. The man who sits beside her once stood before her in court. They found out over the onions. <i>“She was fair,”</i> he says. <i>“He was guilty,”</i> she says. They have been peeling together ever since.

      Today’s soup is lentil. Tomorrow’s is what is left of the lentil, with courage.`,
  },
  {
    title: 'The night telephone that nobody lets ring twice',
    location: 'Larkmere',
    day: 2,
    time: '22:05',
    pictures: ['starry-night', 'city-at-dusk'],
    text: `Between ten at night and six in the morning, somebody sits beside a telephone in a small room above the pharmacy. There is a lamp, a blanket and a thermos flask. On the wall hangs a card in the handwriting of nurse Ruth Keller: <b>You don’t have to solve it. You have to be there.</b>

      Thirty-four volunteers take turns. Some calls last for two minutes, others until the birds begin. There are callers who say nothing. “Then I say nothing, too,” says Ruth. “But so that they can hear it.”

      The line was meant as a trial for one winter. That was seven winters ago.

      Anyone who would like to join can come to the introduction next week. You need no training to begin with, only ears, and one free night a month.`,
  },
  {
    title: 'Twenty-six gardens share one shed',
    location: 'Merrowfield',
    day: 3,
    time: '8:40',
    pictures: ['allotment', 'picnic'],
    text: `“Why does each of us own a hedge trimmer?” asked gardener Mateo Castro at the summer party, and nobody had an answer.

      Now there is one shed for twenty-six gardens. It holds two hedge trimmers, five ladders, a cider press and a book in which everybody writes what they take. The book has become the best reading in the village. <i>“Rake, back on Tuesday. Has anyone else got moles?”</i> – <i>“Yes. They came from you.”</i>

      What isn’t needed in the gardens goes into a basket at the gate, and what is in the basket belongs to whoever passes by. Yesterday: fourteen courgettes. Nobody wants courgettes. They will be there tomorrow.`,
  },
  {
    title: 'After the flood came the wheelbarrows',
    location: 'Elmsworth',
    day: 9,
    time: '15:25',
    pictures: ['rain-on-window', 'stone-bridge'],
    text: `The river was back in its bed by the morning. The mud had stayed: in cellars, in pianos, in every drawer of the lower town.

      At eight o’clock a man stood on the bridge with a wheelbarrow. He came from the upper town, which had kept dry. Behind him stood his neighbour, with another. By nine the queue of wheelbarrows reached the church.

      Nobody had organised it. Somebody had only said at breakfast what he was going to do.

      The lower town is clean again. On the bridge there is now a wheelbarrow full of flowers, and the upper town waters it.`,
  },
];
