import type { HelperName, HelpName, SceneName } from '../media/index.ts';

export const ngoTypes = [
  'clean water',
  'food',
  'education',
  'environment',
  'rescue',
  'health',
  'work and skills',
  'clothing',
  'shelter',
  'children',
  'farming',
  'company for the lonely',
].map((name, index) => ({ id: index + 1, name }));

interface NgoText {
  /** The first name of the member who has registered the NGO. */
  owner: string;
  /** The id of its type in `ngoTypes`. */
  type: number;
  about: string;
  work: string;
  address: [line: string, town: string];
  phone: [code: string, number: string];
  funds: [taken: string, given: string];
  members: string;
  /** The first picture is the cover. */
  pictures: (HelpName | SceneName)[];
}

export const ngoTexts: Record<HelperName, NgoText> = {
  'Deep Water': {
    owner: 'grace',
    type: 1,
    about:
      'We dig wells where children walk an hour for water. A village chooses the place, lends us its strongest arms, and keeps the key to the pump.',
    work: 'Thirty-one wells so far, all of them still running. Two people in each village learn to mend the pump, and we come by once a year with new seals and old jokes.',
    address: ['4 Pump Yard', 'Merrowfield'],
    phone: ['91', '9845011201'],
    funds: ['86400', '81250'],
    members: 'Grace Okafor, Teresa Nowell, Amara Nwosu, Rosa Okello',
    pictures: ['well', 'oasis', 'waterfall', 'family-at-sunset', 'sunrise-hills'],
  },
  'The Long Table': {
    owner: 'daniel',
    type: 2,
    about:
      'One table, forty chairs, soup at six. Nobody is asked why they come, and nobody eats alone who doesn’t want to.',
    work: 'We cook every evening but Monday, from what the market would throw away. Guests peel, guests wash up, and the best soup of last year came from a guest.',
    address: ['Hall behind the Old Mill', 'Larkmere'],
    phone: ['91', '9845022302'],
    funds: ['23100', '22870'],
    members: 'Daniel Osei, Miriam Moreau, Caleb Navarro, Anna Berg, Samuel Lindqvist',
    pictures: ['soup-kitchen', 'bread-and-cup', 'picnic', 'birthday-cake'],
  },
  'Second Chapter': {
    owner: 'esther',
    type: 3,
    about:
      'Grown-ups learn to read with us, from the bus timetable to the letter from a grandchild. It is never too late, and it is never embarrassing.',
    work: 'Small groups on four evenings a week, with tea. Each of them ends with one line that somebody has written alone.',
    address: ['Library, upper floor', 'Tarnwick'],
    phone: ['91', '9845033403'],
    funds: ['12050', '11900'],
    members: 'Esther Nowak, Irene Pappas, Andrew Castle',
    pictures: ['classroom', 'open-bible', 'rain-on-window'],
  },
  'Ten Thousand Saplings': {
    owner: 'mateo',
    type: 4,
    about:
      'The hill above Elmsworth burned in one night. We are giving it back, a hole and a sapling at a time.',
    work: 'We are at 7,412 trees: oak, wild cherry and hazel. Every Saturday from October to March, with spades for those who have none.',
    address: ['Forester’s Hut', 'Elmsworth'],
    phone: ['91', '9845044504'],
    funds: ['31200', '29990'],
    members: 'Mateo Castro, David Lindholm, Paula Ferreira',
    pictures: ['saplings', 'forest-path', 'olive-tree', 'mountains'],
  },
  'Harbour Watch': {
    owner: 'selma',
    type: 5,
    about:
      'When the weather turns, fishermen go in and we go out. Twelve volunteers, one orange boat, and somebody awake beside the radio every night of the year.',
    work: 'Fifty-eight people brought home since we began, four dogs, and one piano. In summer we teach children to swim.',
    address: ['Boathouse 2, North Quay', 'Saltmere'],
    phone: ['91', '9845055605'],
    funds: ['145000', '139400'],
    members: 'Selma Lindberg, Oscar Mendes, Joy Adeyemi, Clara Castellanos',
    pictures: ['lifeboat', 'harbour', 'lighthouse', 'fishing-boat'],
  },
  'The Ward on Wheels': {
    owner: 'amara',
    type: 6,
    about:
      'A doctor, a nurse and a very old van. We go to the villages that the bus has forgotten, and we take our time.',
    work: 'Nine villages, each every second Thursday. We look at ears, backs, teeth and worries, and drive whoever needs it to the hospital.',
    address: ['11 Chapel Street', 'Merrowfield'],
    phone: ['91', '9845066706'],
    funds: ['67800', '66120'],
    members: 'Amara Nwosu, Ruth Keller, Hannah Marchand, Luke Mensah',
    pictures: ['clinic-van', 'stone-bridge', 'rainbow'],
  },
  'Good as Mended': {
    owner: 'daniel',
    type: 7,
    about:
      'Old bicycles come in, young people learn to mend them, and both leave on their own wheels.',
    work: 'A workshop on Wednesdays, with tools for twelve. Whoever repairs three bicycles keeps the fourth.',
    address: ['7 Saddler’s Row', 'Larkmere'],
    phone: ['233', '244077807'],
    funds: ['1800', '1240'],
    members: 'Daniel Osei, Samuel Lindqvist, Joel Fischer',
    pictures: ['bicycles', 'city-at-dusk', 'stone-bridge'],
  },
  'Borrowed Coats': {
    owner: 'marta',
    type: 8,
    about:
      'A rail of warm coats in front of the church, from the first frost on. Take one, bring it back in spring, or don’t.',
    work: 'We sew on what is missing and wash what needs it. Last winter 312 coats went out and 290 came back, some with thank-you notes in their pockets.',
    address: ['Porch of Grace Chapel', 'Larkmere'],
    phone: ['91', '9845088908'],
    funds: ['2900', '2650'],
    members: 'Marta Moraes, Naomi Haddad',
    pictures: ['coats', 'snow-village', 'church-on-hill'],
  },
  'Door After Dark': {
    owner: 'leah',
    type: 9,
    about:
      'Eighteen beds, a stove and a door that isn’t locked. For anybody who has nowhere to sleep tonight.',
    work: 'We open at nine, with soup from our friends at the long table. In the morning somebody goes along to the housing office, where two can be heard better than one.',
    address: ['63 Station Road', 'Amberley Cross'],
    phone: ['91', '9845099009'],
    funds: ['54300', '54100'],
    members: 'Leah Haddon, Eunice Mwangi, Isaac Ofori, Helena Haldane',
    pictures: ['open-door', 'candles', 'starry-night', 'campfire'],
  },
  'Kite Saturdays': {
    owner: 'noah',
    type: 10,
    about:
      'Paper, string and a windy hill. For children whose Saturdays are too quiet, or much too loud.',
    work: 'We build in the morning and fly in the afternoon. Parents may come along, if they promise to let go of the string.',
    address: ['Scout Cabin, East Hill', 'Fennbridge'],
    phone: ['91', '9845010110'],
    funds: ['3350', '3310'],
    members: 'Noah Whitfield, Mark Casey, Vera Novak',
    pictures: ['kite', 'balloons', 'rainbow', 'picnic'],
  },
  'The Field School': {
    owner: 'thomas',
    type: 11,
    about: 'Farmers teach farmers: how to save seed, share a tractor and sell without a middleman.',
    work: 'Six fields to learn in, one for each month from March on. What grows there belongs to those who have weeded it.',
    address: ['Lindgren’s Barn', 'Fennbridge'],
    phone: ['91', '9845021211'],
    funds: ['41700', '38060'],
    members: 'Thomas Lindgren, Philip Mensah',
    pictures: ['wheat-field', 'sheep', 'vineyard'],
  },
  'Fourth Floor Flowers': {
    owner: 'naomi',
    type: 12,
    about:
      'Sunday’s flowers are still beautiful on Monday. We carry them from churches and weddings to people who can’t leave their rooms.',
    work: 'Fifteen carriers, some two hundred doors. The flowers are why we ring, the half hour afterwards is why we came.',
    address: ['Wild Thyme Flowers, 2 Market Square', 'Larkmere'],
    phone: ['91', '9845032312'],
    funds: ['980', '955'],
    members: 'Naomi Haddad, Anna Berg, Sofia Moretti',
    pictures: ['flowers', 'rain-on-window', 'bell-tower'],
  },
};
