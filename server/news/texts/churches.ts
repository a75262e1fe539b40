/*
 * Holds five news stories about congregations and their buildings, as plain data without any
 * logic. seedStories walks the lists in newsTexts from top to bottom, gives each story the next id
 * and turns its text into HTML paragraphs. Later, section sorts the stories by their time and sets
 * the top ones apart. The place in the list therefore decides the ids, but it affects the order
 * that members see only if two times are equal. The import is type only and vanishes at run time,
 * so loading this module doesn't load index.ts.
 */
import type { NewsText } from './index.ts';

/**
 * `day` counts back from the day of seeding, and `time` is the clock time on that day. The roof
 * story has day 0 and 7:05: seeded at 9:00 it is dated 7:05, but seeded at 6:30 it gets 6:30,
 * because `published` takes the earlier of the two. The organ story has day 1, so it comes second
 * among the top stories whatever the hour. Leaving out `top` counts as false, which puts the other
 * three under the ordinary news, in the order of their days 3, 5 and 8.
 */
export const churches: NewsText[] = [
  {
    title: 'Three parishes, one roof and a very long ladder',
    location: 'Thistledown',
    day: 0,
    time: '7:05',
    top: true,
    pictures: ['church-on-hill', 'rainbow'],
    text: `When the storm took a third of the roof off the hill church, the first call came from the congregation that had left it. Forty years ago they had fallen out over hymn books.

      “I hear you have rain in the nave,” said the voice on the telephone. “We have tarpaulins.”

      By the evening there were people from three parishes on the hill, and roofer Jonas Menzel at the top of a ladder that nobody else wanted to climb. They formed a chain. Slates went up; buckets came down. Somebody had brought a harmonium, for reasons that were never explained.

      The roof will take until the winter. Until then the three congregations meet together, in turns, in whichever building is driest. And the hymn books? <i>“We each sing from our own,”</i> says Jonas. <i>“It turns out that the tunes are the same.”</i>`,
  },
  {
    title: 'After twenty years of silence, the organ breathes again',
    location: 'Fennbridge',
    day: 1,
    time: '10:45',
    top: true,
    pictures: ['organ', 'piano'],
    text: `One thousand two hundred and six pipes. The largest is as high as a house, the smallest no longer than a pencil. Organ builder Matthias Brandt has held every one of them in his hands.

      He found what one finds in an old organ: dust, a wedding ring, four toffees, and a note from the builder’s apprentice, dated 1887. <i>“It is cold and the master is cross. Whoever reads this, play something cheerful.”</i>

      So they did. At the first service after the repair, organist Joel Fischer left out the solemn prelude and played a dance. The back rows clapped along, the front rows looked round, and then they clapped too.

      The ring has found its owner. She is ninety-one, and had looked for it in the garden.`,
  },
  {
    title: 'A window made of four hundred broken bottles',
    location: 'Saltmere',
    day: 3,
    time: '14:00',
    pictures: ['stained-glass'],
    text: `Every piece of it has been washed up on the beach. Children gathered the glass, fishermen brought it in their nets, and Ebba Lund melted nothing: she only sorted it by its colours and set it in lead.

      “People throw things away and the sea rubs the edges off them,” says the glass blower. “I thought that this belonged in a church.”

      In the morning, the light from the window lies on the floor in green and brown. By noon it has reached the font.`,
  },
  {
    title: 'The service for people who can’t sit still',
    location: 'Larkmere',
    day: 5,
    time: '8:30',
    pictures: ['candles', 'raised-hands'],
    text: `There are no pews in the way, nobody says “shh”, and whoever has to walk about may walk about. The new afternoon service in Larkmere is meant for restless people of any age.

      It began with one family who had stopped coming. Their son hums when he is happy, and church makes him happy. Now his humming has a place in the order of service, right after the reading, and everybody joins in.

      “We had expected twelve people,” says Anna Berg, who teaches at the primary school. “There were seventy. It seems that a lot of us had been sitting still out of politeness.”`,
  },
  {
    title: 'Smallest congregation on the coast meets in a lighthouse',
    location: 'Wrenford',
    day: 8,
    time: '17:15',
    pictures: ['lighthouse', 'starry-night'],
    text: `Nine people fit around the lamp. When a tenth comes, the keeper sits on the stairs.

      They meet at dusk, read a psalm, and are quiet while the light goes round. Twelve seconds for one turn: long enough to think of somebody.

      Ships have noticed. Two of them now sound their horns when they pass at seven. It is not in any regulations.`,
  },
];
