/*
 * Holds the shop's catalogue as plain data, with its section titles and colour codes. Each entry
 * of `productTexts` gives its stock as size, then colour, then number of pieces, and three small
 * helpers build that nested shape for products that lack sizes, colours or both. `seedProducts`
 * goes through the list, turns each entry into a row of the product table and flattens the stock
 * into variants. The order of the entries matters, because price ids and vendor ids are counted
 * from it. Sizes, colours and brands are matched by exact spelling.
 */
import type { GoodsName } from '../media/index.ts';

/** Used for products without sizes or colours. */
export const NO_SIZE = 'No size';
/**
 * Fills the colour of a variant that has none, so that `variantOf` can compare plain strings and
 * use this one when its caller names no colour. `productDetail` takes it out of `colors`: for the
 * Choir Hoodie the set holds only this value, and the list ends up empty. It does stay in the
 * colours under each size, where its `code` is `undefined`. A real colour must not have this name,
 * or it would disappear from `colors`.
 */
export const NO_COLOUR = 'None';

/** The titles of the sections on the shop's first page. The keys are those that the app expects. */
export const sectionNames = {
  art: 'Art for Your Walls',
  articals: 'For Quiet Hours',
  ebook: 'Books to Live With',
  accessories: 'To Wear and to Carry',
};

/**
 * The keys are the colour names used in `stock`, and `sizesOf` looks each of them up to send the
 * code beside the name and quantity. `undefined` is part of the type because the lookup can miss,
 * as it does for `NO_COLOUR`. A new colour in the stock therefore needs an entry here with the
 * same spelling and capital letter. The compiler doesn't notice a missing one; the product page
 * would just receive that colour without a code.
 */
export const colourCodes: Record<string, string | undefined> = {
  Berry: '#9c3d54',
  Clay: '#c0653f',
  Honey: '#e0a63c',
  Ivory: '#f3e6cb',
  Moss: '#6d7f4f',
  Night: '#2c3e57',
  Sea: '#3f8a94',
};

/**
 * Maps a label to a number of pieces. The label is a colour in the inner level of `stock` and in
 * `coloured`, but a size in the argument of `sized`. A zero is not the same as a missing label:
 * `seedProducts` makes a variant with `left: 0` from a zero, so the size or colour is still
 * listed, while for a missing label `variantOf` finds nothing. The Loaves and Fishes Shirt has
 * both cases: Clay is 0 in L and absent in XL.
 */
type Pieces = Record<string, number>;

/** The stock of a product without variants, of one with colours, and of one with sizes. */
const only = (left: number) => ({ [NO_SIZE]: { [NO_COLOUR]: left } });
/**
 * Puts all colours under the single size `NO_SIZE`. The candle's `{ Honey: 14, Ivory: 9, Berry: 0
 * }` becomes three variants of that size, and `sizesOf` gathers them again into one entry with an
 * `availqty` of 14 + 9 + 0 = 23. Anyone who looks for such a variant has to name the colour: with
 * the defaults of `variantOf` the search is for `NO_COLOUR`, which isn't among them.
 */
const coloured = (colours: Pieces) => ({ [NO_SIZE]: colours });
/**
 * Wraps each number in an object of its own, with `NO_COLOUR` as the only colour. `sized({ S: 4,
 * M: 7 })` gives `{ S: { None: 4 }, M: { None: 7 } }`, and so one variant for each size. The sizes
 * appear on the page in the order written here. Labels that are whole numbers, such as '38', would
 * be the exception, as JavaScript puts such keys first and in ascending order. A product with both
 * sizes and colours can't use this helper and writes the nested object in full, as the shirts do.
 */
const sized = (sizes: Pieces) =>
  Object.fromEntries(Object.entries(sizes).map(([size, left]) => [size, { [NO_COLOUR]: left }]));

/**
 * What is written by hand for one product. `seedProducts` converts `picture`, `prices` and `stock`
 * and copies the other fields unchanged, so a new field here also ends up in the product row.
 * Prices are multiplied by 100: `[249.5, 299]` becomes 24950 and 29900, and `[690]` becomes 69000
 * for both, because a missing earlier price is taken to be the present one. The price id is 501
 * plus the position in the list. Add new products at the end, since one put in between would shift
 * the price ids of those after it.
 */
interface ProductText {
  /**
   * Also serves as a key: the sample orders and wishes find their products by this exact text.
   * Renaming a product that they mention means changing it there too, or seeding fails. Names
   * should be unique, because that search takes the first match and would never reach a second
   * product of the same name.
   */
  name: string;
  /**
   * Products with exactly the same text here share a vendor. `seedProducts` numbers the brands
   * from 1 in the order in which they first appear: Saltmere Print Room is 1, Studio Thistledown
   * 2, Larkmere Candle Kitchen 3. A different spelling or an extra space would make a new vendor,
   * and would raise the number of each brand that first appears after it. Moving entries around
   * can change the numbers as well.
   */
  brand: string;
  /**
   * Has to be a key of `sectionNames`, so a misspelt section is a compile error here. `productsIn`
   * filters by it, and the similar products on a page come from the same section, six at most. A
   * section with few products shows fewer: there are six in `art`, which leaves five others for
   * each of them.
   */
  section: keyof typeof sectionNames;
  /**
   * The name of an entry in `goods`, whose `files` become the `images` of the product. The first
   * of these files is the picture in lists, as `image_1`. The lookup happens while seeding and
   * expects a match, so a name that `goods` doesn't contain would stop the seeding with an error
   * and not merely leave a picture out.
   */
  picture: GoodsName;
  /** The present price and the one before, in rupees. */
  prices: [price: number, listPrice?: number];
  /** The number of pieces for each size and colour. */
  stock: Record<string, Pieces>;
  /**
   * The short text, sent as `s_description`. Only the record for the product's own page contains
   * it; the records for lists and similar products leave it out, so nothing that has to be seen in
   * a list belongs here.
   */
  summary: string;
  /**
   * The long text of the product's page, sent beside the summary and not instead of it. It passes
   * through unchanged, as one string without line breaks in the present entries.
   */
  description: string;
  /**
   * Pairs in an array, so that they keep the order written here and a key may occur twice.
   * `productDetail` turns each pair into an object: `['Height', '14 cm']` becomes `{ key:
   * 'Height', value: '14 cm' }` in `specifications_arr`. An empty array is allowed and gives an
   * empty list there.
   */
  facts: [key: string, value: string][];
}

/** The products of the shop. */
export const productTexts: ProductText[] = [
  {
    name: 'Lighthouse, Five in the Morning',
    brand: 'Saltmere Print Room',
    section: 'art',
    picture: 'print-lighthouse',
    prices: [749, 899],
    stock: sized({ '30 x 80 cm': 9, '45 x 120 cm': 4 }),
    summary: 'A tall print in six colours, pulled by hand.',
    description:
      'Ebba Lund drew it on the ferry, before anybody else was awake. The lamp is printed last, in a yellow that she mixes anew for every sheet, so no two mornings are quite alike. It comes rolled, with two strips of oak and a cord to hang it by.',
    facts: [
      ['Technique', 'Linocut on cotton paper'],
      ['Hangs from', 'Oak strips, with a cord'],
    ],
  },
  {
    name: 'Seven Fishes Going Home',
    brand: 'Saltmere Print Room',
    section: 'art',
    picture: 'print-fishes',
    prices: [690],
    stock: sized({ '30 x 80 cm': 7, '45 x 120 cm': 0 }),
    summary: 'Seven fishes, one of them going the other way.',
    description:
      'People always ask about the seventh. The printer says that she knows him well, and that he turns round in the end. For a hallway, a kitchen, or anybody who takes the long way.',
    facts: [
      ['Technique', 'Linocut on cotton paper'],
      ['Hangs from', 'Oak strips, with a cord'],
    ],
  },
  {
    name: 'The Olive Tree That Stayed',
    brand: 'Studio Thistledown',
    section: 'art',
    picture: 'print-olive',
    prices: [820, 960],
    stock: sized({ '30 x 80 cm': 6, '45 x 120 cm': 3 }),
    summary: 'An old tree on a hill, for people who were left and those who stayed.',
    description:
      'The tree is real and stands above Thistledown. Twice the field around it was sold, and twice the buyer planned the wall so that it could keep its place. Printed on heavy linen that doesn’t mind the sun.',
    facts: [
      ['Material', 'Linen, washed'],
      ['Care', 'Iron from behind, warm'],
    ],
  },
  {
    name: 'Window for a Grey Day',
    brand: 'Studio Thistledown',
    section: 'art',
    picture: 'print-window',
    prices: [980, 1240],
    stock: sized({ '30 x 80 cm': 5 }),
    summary: 'Coloured glass on paper that lets the light through.',
    description:
      'Hang it in front of a real window. The paper is thin and waxed, so the colours wander over your floor as the day goes on. On rainy days it has to be enough by itself, and it is.',
    facts: [
      ['Technique', 'Print on waxed paper'],
      ['Best place', 'In front of a south-facing window'],
    ],
  },
  {
    name: 'Seven Stars and a Road',
    brand: 'Saltmere Print Room',
    section: 'art',
    picture: 'print-stars',
    prices: [749, 899],
    stock: sized({ '30 x 80 cm': 8, '45 x 120 cm': 5 }),
    summary: 'For whoever walks home late.',
    description:
      'A road, a hill, and enough stars to see the next ten steps. Nobody has ever been given more than that, says the printer, and most of us got home.',
    facts: [
      ['Technique', 'Linocut on cotton paper'],
      ['Hangs from', 'Oak strips, with a cord'],
    ],
  },
  {
    name: 'Wheat, Last Week of July',
    brand: 'Studio Thistledown',
    section: 'art',
    picture: 'print-wheat',
    prices: [640, 720],
    stock: sized({ '30 x 80 cm': 11 }),
    summary: 'A field in the week before the harvest.',
    description:
      'You can nearly hear it. Drawn at the edge of the Lindgren farm, where the farmer came by every afternoon to ask whether it was finished, and then to say that neither was he.',
    facts: [
      ['Material', 'Linen, washed'],
      ['Care', 'Iron from behind, warm'],
    ],
  },

  {
    name: 'Beeswax Pillar Candle',
    brand: 'Larkmere Candle Kitchen',
    section: 'articals',
    picture: 'candle',
    prices: [249.5, 299],
    stock: coloured({ Honey: 14, Ivory: 9, Berry: 0 }),
    summary: 'Burns for sixty hours and smells of a summer meadow.',
    description:
      'Poured in the old school kitchen on Thursdays, by whoever has time. The wax comes from sixteen hives around Larkmere. Let it burn for an hour the first time, and it will burn evenly to the end.',
    facts: [
      ['Height', '14 cm'],
      ['Burns for', 'About 60 hours'],
    ],
  },
  {
    name: 'Three Candles for a Long Evening',
    brand: 'Larkmere Candle Kitchen',
    section: 'articals',
    picture: 'candle-set',
    prices: [420, 480],
    stock: only(16),
    summary: 'A tall one, a middle one and a small one that always wins.',
    description:
      'Light all three and talk until the first one is out. That is the whole instruction, and it has mended more than one quarrel in our town.',
    facts: [
      ['In the box', 'Three candles, one plate of clay'],
      ['Burns for', '12, 20 and 30 hours'],
    ],
  },
  {
    name: 'Olive Wood Hand Cross',
    brand: 'Osei Woodwork',
    section: 'articals',
    picture: 'hand-cross',
    prices: [199, 240],
    stock: only(22),
    summary: 'Made to be held, not to be looked at.',
    description:
      'Daniel carves them from branches that were cut anyway. They are round where your fingers go, and every one is a little different, as hands are. Nurses at the hospital keep some in a drawer.',
    facts: [
      ['Wood', 'Olive, oiled'],
      ['Length', '11 cm'],
    ],
  },
  {
    name: 'Clay Oil Lamp',
    brand: 'The Potters of Oakhollow',
    section: 'articals',
    picture: 'oil-lamp',
    prices: [340, 400],
    stock: only(1),
    summary: 'A small lamp after a very old pattern.',
    description:
      'Fill it with kitchen oil, pull the wick up a finger’s breadth, and see by what light people read for two thousand years. The last one of this firing; the kiln is cold until spring.',
    facts: [
      ['Material', 'Red clay, unglazed'],
      ['Burns for', 'Four hours with one filling'],
    ],
  },
  {
    name: 'Brass Table Bell',
    brand: 'Osei Woodwork',
    section: 'articals',
    picture: 'bell',
    prices: [560, 650],
    stock: only(0),
    summary: 'Ring it once, and wait until you can’t hear it any more.',
    description:
      'Some families ring it before they eat, some when it gets too loud, and one we know only when the teenager has come down in time. The tone lasts for ten seconds.',
    facts: [
      ['Material', 'Brass, with a walnut handle'],
      ['Height', '12 cm'],
    ],
  },
  {
    name: 'Prayer Beads on a Cord',
    brand: 'The Potters of Oakhollow',
    section: 'articals',
    picture: 'beads',
    prices: [180, 220],
    stock: coloured({ Sea: 12, Clay: 8, Moss: 3 }),
    summary: 'Eighteen beads for eighteen people you want to remember.',
    description:
      'Give each bead a name and go round. The large one is for whoever you would rather leave out. Fired clay on a waxed cord that can be knotted anew.',
    facts: [
      ['Beads', '18, and a large one'],
      ['Cord', 'Waxed linen'],
    ],
  },
  {
    name: 'Forty Questions for Long Evenings',
    brand: 'Harbour Chapel Press',
    section: 'articals',
    picture: 'question-box',
    prices: [310, 350],
    stock: only(18),
    summary: 'Forty cards, no winners.',
    description:
      'What did you believe at ten? Who taught you to be kind? What would you cook for Peter? Forty questions that were tried out at forty tables, and the six that made somebody cry are marked with a small blue boat.',
    facts: [
      ['In the box', '40 cards, and 5 empty ones'],
      ['For', 'Two to eight people aged 10 and over'],
    ],
  },

  {
    name: 'Soup for Whoever Comes',
    brand: 'Harbour Chapel Press',
    section: 'ebook',
    picture: 'book-soup',
    prices: [380, 450],
    stock: sized({ Paperback: 20, Hardcover: 6 }),
    summary: 'Fifty-two soups and the people they were cooked for.',
    description:
      'One for every week, each for six people, or ten who like each other. Between the recipes Caleb Navarro tells who sat at his table in Oakhollow: the bailiff, the bride, the man who only wanted to read the meter.',
    facts: [
      ['Pages', '216'],
      ['Written by', 'Caleb Navarro'],
    ],
  },
  {
    name: 'The Ferry Captain’s Psalms',
    brand: 'Harbour Chapel Press',
    section: 'ebook',
    picture: 'book-ferry',
    prices: [290, 340],
    stock: sized({ Paperback: 15, 'Large print': 7 }),
    summary: 'Short prayers between two shores.',
    description:
      'For thirty years Selma Lindberg has crossed the sound eight times a day. On the way over she says thank you, on the way back she complains. Both kinds are in this book.',
    facts: [
      ['Pages', '128'],
      ['Written by', 'Selma Lindberg'],
    ],
  },
  {
    name: 'Ruth and the Very Long Field',
    brand: 'Little Sparrow Books',
    section: 'ebook',
    picture: 'book-field',
    prices: [320, 390],
    stock: only(13),
    summary: 'A picture book about barley, a grandmother and not going away.',
    description:
      'The field is longer than the page, so you have to unfold it. Children count the sparrows; grown-ups get something in their eye near the end. For the age of four, and again from sixty.',
    facts: [
      ['Pages', '32, four of them fold out'],
      ['For', 'Children aged 4 and over'],
    ],
  },
  {
    name: 'How to Sit in the Back Row',
    brand: 'Harbour Chapel Press',
    section: 'ebook',
    picture: 'book-row',
    prices: [260],
    stock: sized({ Paperback: 24 }),
    summary: 'For people who aren’t sure, by one who isn’t either.',
    description:
      'Twelve visits to twelve churches, always in the last row next to the door. Elias sets out to be left alone and is given, in order: a hymn book, a coffee, a baby to hold and the key to the boiler room.',
    facts: [
      ['Pages', '174'],
      ['Written by', 'Elias Sorensen'],
    ],
  },
  {
    name: 'Night Songs for Small People',
    brand: 'Little Sparrow Books',
    section: 'ebook',
    picture: 'book-night',
    prices: [340, 400],
    stock: only(10),
    summary: 'Twenty lullabies with chords that tired parents can play.',
    description:
      'Three chords each, and nothing higher than you can sing while lying down. The moon on the cover glows for a while after the lamp is out.',
    facts: [
      ['Pages', '48'],
      ['Songs', '20, with notes and chords'],
    ],
  },
  {
    name: 'The Thank-You Notebook',
    brand: 'Little Sparrow Books',
    section: 'ebook',
    picture: 'notebook',
    prices: [220, 260],
    stock: coloured({ Clay: 12, Sea: 15, Moss: 5 }),
    summary: 'Three lines a day, for a year.',
    description:
      'There is room for three things and no room for explaining them. After a year you have a thousand and ninety-five, and most of them will be people.',
    facts: [
      ['Pages', '368, with a ribbon'],
      ['Size', '13 x 18 cm'],
    ],
  },

  {
    name: 'Loaves and Fishes Shirt',
    brand: 'Moraes & Daughters',
    section: 'accessories',
    picture: 'shirt-fish',
    prices: [499, 650],
    stock: {
      S: { Sea: 6, Clay: 4 },
      M: { Sea: 9, Clay: 5, Ivory: 8 },
      L: { Sea: 7, Clay: 0, Ivory: 4 },
      XL: { Sea: 3, Ivory: 2 },
    },
    summary: 'Two fishes, five loaves, and room for lunch.',
    description:
      'Sewn in Larkmere from heavy organic cotton and printed with water and pigment. It gets softer with every wash, and the fishes don’t mind.',
    facts: [
      ['Material', 'Organic cotton'],
      ['Care', '40 degrees, inside out'],
    ],
  },
  {
    name: 'Small Sunrise Shirt',
    brand: 'Moraes & Daughters',
    section: 'accessories',
    picture: 'shirt-sun',
    prices: [499, 599],
    stock: {
      S: { Night: 5, Moss: 5 },
      M: { Night: 8, Moss: 6 },
      L: { Night: 6, Moss: 2 },
    },
    summary: 'New every morning, even on Mondays.',
    description:
      'The sun sits where a pocket would be. Marta Moraes sews the shirts, her daughters print them, and the youngest checks that each sun has all its rays.',
    facts: [
      ['Material', 'Organic cotton'],
      ['Care', '40 degrees, inside out'],
    ],
  },
  {
    name: 'Choir Hoodie',
    brand: 'Moraes & Daughters',
    section: 'accessories',
    picture: 'hoodie',
    prices: [1150, 1390],
    stock: sized({ S: 4, M: 7, L: 5, XL: 1 }),
    summary: 'For cold churches and warm voices.',
    description:
      'The choir of Merrowfield wanted something to rehearse in from November to March. The front pocket holds a folder of notes, the hood holds the warmth, and the dove on the chest holds an olive twig.',
    facts: [
      ['Material', 'Cotton, brushed inside'],
      ['Care', '30 degrees'],
    ],
  },
  {
    name: 'Second Cup Mug',
    brand: 'The Potters of Oakhollow',
    section: 'accessories',
    picture: 'mug',
    prices: [275, 320],
    stock: coloured({ Sea: 18, Clay: 11, Ivory: 6, Night: 2 }),
    summary: 'Holds a little more than a conversation.',
    description:
      'The first cup is for waking up, the second one is for other people. Thrown by hand, glazed on the inside and around the fish, and safe in the dishwasher.',
    facts: [
      ['Holds', '350 ml'],
      ['Material', 'Stoneware'],
    ],
  },
  {
    name: 'Room for One More Bag',
    brand: 'Moraes & Daughters',
    section: 'accessories',
    picture: 'tote',
    prices: [240, 290],
    stock: coloured({ Ivory: 20, Moss: 9, Berry: 7 }),
    summary: 'There is always room for one more loaf.',
    description:
      'Strong enough for twelve hymn books or one sleeping cat. The handles are long enough for a winter coat, and inside is a pocket for the key that you are always looking for.',
    facts: [
      ['Material', 'Cotton canvas'],
      ['Carries', 'Up to 15 kg'],
    ],
  },
  {
    name: 'Eight Cards for No Reason',
    brand: 'Saltmere Print Room',
    section: 'accessories',
    picture: 'cards',
    prices: [160, 200],
    stock: only(30),
    summary: 'Not for a birthday. Just because.',
    description:
      'Eight cards with four small pictures, and envelopes in the colours of the sea at Saltmere. Nothing is printed inside: you’ll know what to write.',
    facts: [
      ['In the box', '8 cards, 8 envelopes'],
      ['Size', 'A6, folded'],
    ],
  },
  {
    name: 'Little Dove Pin',
    brand: 'Osei Woodwork',
    section: 'accessories',
    picture: 'pin',
    prices: [90],
    stock: only(40),
    summary: 'No larger than a thumbnail.',
    description:
      'Enamel on brass, with a clasp that stays closed. People wear it on coats, on guitar straps, and on the inside of a collar where nobody sees it.',
    facts: [
      ['Material', 'Brass and enamel'],
      ['Size', '2 cm'],
    ],
  },
  {
    name: 'Well Water Bottle',
    brand: 'The Potters of Oakhollow',
    section: 'accessories',
    picture: 'bottle',
    prices: [450, 540],
    stock: {
      '500 ml': { Sea: 10, Honey: 6 },
      '750 ml': { Sea: 8, Honey: 0, Night: 5 },
    },
    summary: 'Keeps cold water cold until the evening service.',
    description:
      'Steel inside, colour outside, and a cork that a potter’s husband turns by hand. Twenty rupees from every bottle go to the well at Tarnwick.',
    facts: [
      ['Material', 'Steel, cork'],
      ['Keeps cold for', '18 hours'],
    ],
  },
  {
    name: 'Knitted Harbour Cap',
    brand: 'Moraes & Daughters',
    section: 'accessories',
    picture: 'cap',
    prices: [330, 380],
    stock: coloured({ Night: 9, Clay: 6, Honey: 4 }),
    summary: 'Knitted by the Wednesday circle.',
    description:
      'A dozen women and one retired postman knit them on Wednesdays. A small label inside tells you who made yours, and you may write to thank them. Many do.',
    facts: [
      ['Material', 'Wool'],
      ['Care', 'By hand, cold'],
    ],
  },
];
