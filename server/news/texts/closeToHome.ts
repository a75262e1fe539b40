/*
 * Five stories from the neighbourhood, written as data for seedStories. The part that needs care
 * is `text`, which is source for HTML and not plain text: `paragraphs` splits it at blank lines,
 * trims each piece, wraps it in a p element and joins the pieces without a gap. The result is
 * stored once with the story and goes out as `description` in the details only, while lists show
 * the title, the place, the first picture and the date. Inline elements such as b and i pass
 * through as they are written, so each has to be closed within its own paragraph.
 */
import type { NewsText } from './index.ts';

/**
 * The bench story shows the one exception to the wrapping. Its list is a paragraph of its own that
 * begins with the ul tag, so it stays bare, and the story becomes four p elements and one list.
 * With words before the tag, the list would end up inside a p; with a blank line between its
 * items, the second half would be wrapped as a paragraph. Two stories here have day 0 and `top`:
 * seeded at 6:10, the ferry story of 6:40 is dated 6:10 and the bakery keeps 5:55, so the ferry
 * still comes first.
 */
export const closeToHome: NewsText[] = [
  {
    title: 'The ferry that waits for its last passenger',
    location: 'Tarnwick',
    day: 0,
    time: '6:40',
    top: true,
    pictures: ['ferry', 'harbour', 'lighthouse'],
    text: `The timetable says 21:15. Everybody in Tarnwick knows that this means: when Mr Abel has arrived.

      Mr Abel is seventy-eight and visits his wife in the care home across the lake every single evening. The way back to the pier takes him twelve minutes, or fifteen when it rains. For six years now, captain Selma Lindberg has looked up the lane before she casts off.

      <i>“I can make up three minutes on the water,”</i> she says. <i>“He can’t make them up on the hill.”</i>

      Last month a new passenger complained about the delay. The next evening he came back with a folding stool, so that Mr Abel could sit down on the pier. It hangs by the gangway now, with a little sign: <b>For whoever needs three minutes.</b>

      The ferry company has been told, and has answered in its own way. From next month the timetable says 21:18.`,
  },
  {
    title: 'A bakery adds a second price to its bread: nothing',
    location: 'Amberley Cross',
    day: 0,
    time: '5:55',
    top: true,
    pictures: ['bakery'],
    text: `There are two prices on the board in Miriam Moreau’s shop. The first is an ordinary one. Below it stands, in the same chalk and just as large: <b>or nothing, if this is one of those weeks.</b>

      “I was worried that people would be ashamed to ask,” says the baker. “So nobody has to. You take your loaf, you say good morning, you go.”

      Has anybody taken advantage? She shrugs. In the first month, forty-one loaves went out for nothing. In the same month there were sixty-three customers who paid for two and carried home one.

      The surplus is kept in a biscuit tin. When it is full, she says, there will be cake.`,
  },
  {
    title: 'Bus 14 now stops where nobody lives',
    location: 'Larkmere',
    day: 1,
    time: '16:20',
    pictures: ['bus'],
    text: `It took one letter and one bus driver. The letter came from a widow who walked a mile along the main road to the cemetery, because the bus went past it without stopping. The driver was Samuel Lindqvist, who read it out at the depot.

      “Nobody lives there,” somebody said. “That’s rather the point,” said Samuel.

      The new stop has a bench, a lamp and a tap for watering cans. On its first day, nineteen people got off.`,
  },
  {
    title: 'The bench for people who would like to be spoken to',
    location: 'Merrowfield',
    day: 2,
    time: '9:10',
    pictures: ['bench', 'sunrise-hills'],
    text: `From a distance it is a bench like any other. Come closer, and you can read what is carved into the back: <b>Sit here if you don’t mind a chat.</b>

      It was the idea of midwife Grace Okafor, who has spent her working life with people on the best and hardest days they will ever have. “At the hospital, everybody talks,” she says. “Then they go home, and some of them don’t talk to anyone until the next appointment.”

      The parish paid for the wood and two confirmation candidates did the carving. Since the spring, the bench has been the place of:

      <ul><li>one job offer,</li><li>two recipes for plum jam, which contradict each other,</li><li>the end of a quarrel between neighbours that had lasted for nine years,</li><li>and a great many conversations about the weather.</li></ul>

      The last ones matter most, says Grace. “Nobody begins with what is on their heart. You begin with the clouds. And then, if somebody stays, you get there.”`,
  },
  {
    title: 'Town clock tells the right time again, and half the town is late',
    location: 'Elmsworth',
    day: 4,
    time: '11:30',
    pictures: ['clock'],
    text: `For thirty-one years the clock of Elmsworth was four minutes fast. Last week Tobias Fischer cleaned its works, found a swallow’s nest, waited politely until it was empty, and set the hands right.

      On the first morning, two dozen people missed the 7:52. “Everybody knew that the 7:52 leaves at four minutes to eight,” says the station master. “It worked very well.”

      The council has voted. The clock may stay right.`,
  },
];
