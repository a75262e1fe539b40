/*
 * Five stories from distant places, again only data that seedStories turns into rows. Their
 * pictures are given by name, and seeding swaps each name for an image through a map built from
 * `scenes` and `newsPictures`. That lookup is asserted to succeed, so a name missing from both
 * would leave undefined in the story's pictures and raise no error while seeding. The order of the
 * names matters as well: the first picture stands for the story in the news lists and among the
 * saved stories, and the details send all of them in the order given here.
 */
import type { NewsText } from './index.ts';

/**
 * The olive tree story has three pictures: lists show 'olive-tree', and the details add 'dove' and
 * 'vineyard'. The stories take five ids in a row from a counter that runs on through all
 * categories, so adding or removing one here shifts the ids of every story seeded after it.
 * seedSaves refers to stories by fixed ids, and its sample saves would then point to different
 * ones. To add a story without moving the others in this list, put it at the end; section sorts by
 * time anyway, so it still appears in its proper place.
 */
export const farAndWide: NewsText[] = [
  {
    title: 'Water, forty steps from the door',
    location: 'Northern plains',
    day: 0,
    time: '5:30',
    top: true,
    pictures: ['well', 'oasis'],
    text: `It used to be four thousand steps. Adhiambo has counted them, there and back, since she was six years old.

      The new pump stands in the middle of the village, and the village has made rules for it. Whoever comes first fills the bucket of whoever comes last. On the first day of the month a different family looks after the handle. And nobody may say “my water”.

      The money came from nine parishes in our valley, most of it in coins: from the sale of jam, from a sponsored silence of the Merrowfield youth group, and from a man who gave up sugar and sent what he had saved.

      Adhiambo is now fourteen. What does she do with the hours that she used to walk? <i>“I’m late for school from much nearer,”</i> she says.`,
  },
  {
    title: 'The library that comes by boat',
    location: 'Outer islands',
    day: 1,
    time: '9:00',
    top: true,
    pictures: ['fishing-boat', 'harbour'],
    text: `There are nine islands, four hundred people and one boat with shelves. When it sounds its horn, lessons stop, nets are left lying, and the whole island comes down to the jetty.

      Everybody may borrow as many books as they can carry without dropping one. This is tested.

      The skipper used to catch cod. “One day I had more books on board than fish,” he says, “and I noticed that people were gladder to see me.” He knows who likes a sad ending, who needs large letters, and who only comes for a talk and takes a book along out of politeness.

      The most wanted book is an atlas. On its last page, somebody has pencilled in the nine islands, which had been left out.`,
  },
  {
    title: 'Two villages, one bridge, no more detours',
    location: 'Eastern gorges',
    day: 3,
    time: '11:15',
    pictures: ['stone-bridge', 'waterfall'],
    text: `You could wave from one side to the other, but it took two days to shake hands. That was how long the way down to the ford was, and up again.

      They built from both banks, without machines, over three dry seasons. Each village was sure that the other one’s half was crooked. When the halves met, they were out by the width of a hand. There is a small step in the middle now. Children jump over it. Brides are carried.

      The first to cross was an old woman with a pot of beans. Her sister was waiting on the other side. They had been waving for thirty years.`,
  },
  {
    title: 'High village switches on its first street lamp',
    location: 'Upper Arn valley',
    day: 4,
    time: '20:30',
    pictures: ['snow-village', 'mountains'],
    text: `It stands between the chapel and the goat shed, draws its power from the stream, and is a little crooked.

      Eighty-three people had come to see it lit. There was a speech, which nobody remembers. Then a girl turned the switch, and everybody looked not at the lamp but at each other: “So that’s what you look like at night,” said the priest.

      They have bought only one, on purpose. Those who want light have to come and stand together.`,
  },
  {
    title: 'The olive tree that has outlived eleven borders',
    location: 'Southern hills',
    day: 10,
    time: '16:45',
    pictures: ['olive-tree', 'dove', 'vineyard'],
    text: `Nobody knows how old it is. Its trunk is hollow, and a shepherd can shelter in it with two sheep, or with three if they are friends.

      Eleven times a line on a map has moved across this hill. Each time the tree was on the other side of it, without having taken a step. Soldiers have carved their names into the bark, in four alphabets. The bark has closed over most of them.

      At harvest the families come from both sides of today’s line. There is a gate in the fence, and two guards, and a custom: for three days, the gate stands open, and the guards hold the ladders.

      The oil is bitter at first, then mild. It is pressed in one mill and shared out by the spoon. A small bottle of it goes to every church that asks. One of them stands on the altar in Larkmere, beside a note in a child’s handwriting: <i>“This tree doesn’t know where it lives. It lives there anyway.”</i>`,
  },
];
