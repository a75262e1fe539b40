/*
 * Supplies the fixed wording of the quiz as plain data: the quizzes with their questions, the
 * rewards, and the results of past quizzes. Nothing is calculated here and no function changes the
 * lists, so other modules import the three arrays and read them in place. The arrays are not
 * frozen, which means that sorting or shuffling one directly changes it for its other readers
 * until the process ends. Position carries meaning too: the order of the quizzes, the place of the
 * right answer and the order of the past results all matter, so a reader has to copy before it
 * rearranges.
 */
import type { SceneName } from '../media/index.ts';

/**
 * One quiz as it is written down, without an id, a date or any state. The annotation on
 * `quizTexts` checks each entry against this type, so the type checker reports a missing or
 * misspelt field. The type is looser than the data in one point: the answers are a rest element,
 * so a question without any answer would pass. Every question here has four answers, one right and
 * three wrong, and a quiz has three to five questions. A new question needs at least one answer,
 * since the first one is the solution.
 */
interface QuizText {
  /**
   * The title. The titles differ from one another, but nothing enforces this, so a new quiz needs
   * a look at the existing ones if a title is to identify it. Some name the main person, as "Ruth
   * in the Fields" does, and others such as "Wind and Fire" name nobody.
   */
  name: string;
  /**
   * The book and chapter of the Bible that the questions are about, as one text for people to
   * read. A book's name may itself begin with a number and contain a space, so code that needs the
   * parts has to split at the last space: "1 Samuel 17" then gives "1 Samuel" and "17", whereas
   * the first space would give "1" and "Samuel 17". The book alone doesn't identify a quiz,
   * because Luke and Acts occur twice each.
   */
  chapter: string;
  /**
   * Refers to a scene by its name, so no file path has to be kept here. The type comes from the
   * media module, and the names below are checked against it when it changes. No two quizzes share
   * a scene, but rewards use some of the same ones: "bread-and-cup" belongs to a quiz and to a
   * reward, so a scene doesn't tell which entry it came from.
   */
  scene: SceneName;
  /**
   * Whole minutes, written by hand and not derived from the questions. The entries keep to a
   * pattern: three questions go with 5 minutes, four with 6 and five with 8. Whoever adds a
   * question has to adjust this number as well: a fifth question in "Ruth in the Fields" would
   * mean 8 instead of 6. Code that compares it with timestamps in milliseconds has to multiply by
   * 60,000, so 5 becomes 300,000.
   */
  minutes: number;
  /**
   * One or two sentences that make people curious about the story. They leave the people unnamed,
   * for example "A queen with a secret", even where the title names them. A new text should be
   * read next to its questions, because a right answer that appears here would spoil the question.
   */
  description: string;
  /** Each question with its possible answers. The first answer is the right one. */
  questions: [question: string, ...answers: string[]][];
}

/** The quizzes, which follow each other. After the last one, the first one comes again. */
export const quizTexts: QuizText[] = [
  {
    name: 'The Son Who Came Back',
    chapter: 'Luke 15',
    scene: 'olive-tree',
    minutes: 5,
    description: 'One leaves, one stays, and one stands at the road every evening.',
    questions: [
      [
        'What does the younger son ask his father for?',
        'His share of the property',
        'A ship and a crew',
        'The keys of the house',
        'Leave to marry',
      ],
      [
        'What work does he find when his money is gone?',
        'Feeding pigs',
        'Mending nets',
        'Guarding a vineyard',
        'Carrying water',
      ],
      [
        'What does the father do when he sees him far off?',
        'He runs to meet him',
        'He sends a servant',
        'He waits at the door',
        'He has the gate closed',
      ],
    ],
  },
  {
    name: 'A Shepherd and a Giant',
    chapter: '1 Samuel 17',
    scene: 'sheep',
    minutes: 8,
    description: 'Two armies wait on two hills. Then somebody comes with bread and cheese.',
    questions: [
      ['Which town does Goliath come from?', 'Gath', 'Hebron', 'Jericho', 'Tyre'],
      [
        'Why does David come to the camp at first?',
        'To bring his brothers food',
        'To play the harp for the king',
        'To buy a sword',
        'To look for a lost lamb',
      ],
      [
        'Why does David take off Saul’s armour?',
        'He is not used to it',
        'The giant laughs at it',
        'It belongs to his brother',
        'A strap is broken',
      ],
      ['How many smooth stones does he choose from the stream?', 'Five', 'Three', 'Seven', 'One'],
      ['Where does the stone strike?', 'The forehead', 'The knee', 'The shoulder', 'The shield'],
    ],
  },
  {
    name: 'Ruth in the Fields',
    chapter: 'Ruth 2',
    scene: 'wheat-field',
    minutes: 6,
    description: 'A stranger picks up what others leave, and somebody notices.',
    questions: [
      ['Whose field does Ruth come to?', 'Boaz’s', 'Jesse’s', 'Elimelech’s', 'Obed’s'],
      ['What does she bring home from her first day?', 'Barley', 'Lentils', 'Figs', 'Olives'],
      [
        'What does the owner tell his men to do?',
        'To drop some stalks for her on purpose',
        'To send her home before noon',
        'To write down what she takes',
        'To let her choose a field',
      ],
      [
        'Why is he kind to her?',
        'He has heard what she did for Naomi',
        'She sings while she works',
        'The elders have told him to',
        'He owes her family money',
      ],
    ],
  },
  {
    name: 'Jonah Goes the Other Way',
    chapter: 'Jonah 1',
    scene: 'fishing-boat',
    minutes: 6,
    description: 'He is told to go east by land, and takes a ship to the west.',
    questions: [
      ['Which city is Jonah sent to?', 'Nineveh', 'Tarshish', 'Babylon', 'Damascus'],
      ['Where does he go on board?', 'Joppa', 'Sidon', 'Corinth', 'Ashkelon'],
      [
        'What is he doing while the storm rages?',
        'Sleeping below deck',
        'Rowing with the others',
        'Throwing the cargo away',
        'Holding on to the mast',
      ],
      [
        'How do the sailors find out whose fault it is?',
        'They cast lots',
        'They read it in the stars',
        'The captain has a dream',
        'A passenger tells them',
      ],
    ],
  },
  {
    name: 'The Night Among Lions',
    chapter: 'Daniel 6',
    scene: 'candles',
    minutes: 8,
    description: 'A law that cannot be changed meets a man who will not change either.',
    questions: [
      ['Which king rules in this story?', 'Darius', 'Solomon', 'Herod', 'Ahab'],
      ['How often does Daniel pray each day?', 'Three times', 'Once', 'Seven times', 'Every hour'],
      ['Which city do his open windows face?', 'Jerusalem', 'Babylon', 'Nineveh', 'Alexandria'],
      [
        'How does the king spend the night?',
        'Without food and without sleep',
        'At a feast with his nobles',
        'On the road to another city',
        'Writing a new law',
      ],
      [
        'Who shut the mouths of the lions, as Daniel tells it?',
        'An angel',
        'The keeper of the den',
        'The king himself',
        'A shepherd boy',
      ],
    ],
  },
  {
    name: 'Lunch for Five Thousand',
    chapter: 'John 6',
    scene: 'bread-and-cup',
    minutes: 6,
    description: 'It will never be enough, says everybody who can count.',
    questions: [
      ['Whose food is it?', 'A boy’s', 'Andrew’s', 'A widow’s', 'A merchant’s'],
      ['What is there besides the loaves?', 'Two fish', 'Three figs', 'Some honey', 'A cheese'],
      ['What are the loaves made of?', 'Barley', 'Wheat', 'Rye', 'Millet'],
      ['How many baskets are filled with what is left?', 'Twelve', 'Seven', 'Five', 'Forty'],
    ],
  },
  {
    name: 'The Sea Opens',
    chapter: 'Exodus 14',
    scene: 'harbour',
    minutes: 6,
    description: 'Water in front, chariots behind, and a night to get through.',
    questions: [
      [
        'What stands between the people and the army at night?',
        'A pillar of cloud',
        'A wall of thorns',
        'A river',
        'A line of shields',
      ],
      [
        'What drives the water back?',
        'A strong east wind',
        'An earthquake',
        'Seven days without rain',
        'A dam of stones',
      ],
      [
        'What does Moses stretch out over the sea?',
        'His hand',
        'A fishing net',
        'A rope of linen',
        'A scroll',
      ],
      [
        'What goes wrong with the chariots?',
        'Their wheels get stuck',
        'They catch fire',
        'Their drivers fall asleep',
        'They take a wrong road',
      ],
    ],
  },
  {
    name: 'Born on a Journey',
    chapter: 'Luke 2',
    scene: 'snow-village',
    minutes: 8,
    description: 'A list of names brings two people to a town that has no room.',
    questions: [
      ['Who wants everybody to be counted?', 'Augustus', 'Herod', 'Pilate', 'Nero'],
      [
        'Why do Joseph and Mary go to Bethlehem?',
        'His family comes from there',
        'Her sister lives there',
        'He has found work there',
        'They are looking for a doctor',
      ],
      ['Where does the child sleep?', 'In a manger', 'In a boat', 'In a basket', 'In a cave wall'],
      [
        'Who hears of it first?',
        'Shepherds in the fields',
        'Priests in the temple',
        'Soldiers at the gate',
        'Merchants at the well',
      ],
      [
        'Who takes the child in his arms in the temple?',
        'Simeon',
        'Zechariah',
        'Nicodemus',
        'Gamaliel',
      ],
    ],
  },
  {
    name: 'For a Time Like This',
    chapter: 'Esther 4',
    scene: 'city-at-dusk',
    minutes: 6,
    description: 'A queen with a secret has to decide what her crown is good for.',
    questions: [
      [
        'What does Mordecai wear in his grief?',
        'Sackcloth',
        'A coat of many colours',
        'A soldier’s armour',
        'A white robe',
      ],
      [
        'What awaits those who go to the king without being called?',
        'Death',
        'A fine in gold',
        'The loss of their name',
        'A year abroad',
      ],
      [
        'What saves them if the king holds it out?',
        'His golden sceptre',
        'His ring',
        'His cup',
        'His crown',
      ],
      ['For how many days is everybody to fast?', 'Three', 'One', 'Seven', 'Forty'],
    ],
  },
  {
    name: 'Shipwreck on the Way to Rome',
    chapter: 'Acts 27',
    scene: 'lighthouse',
    minutes: 8,
    description: 'The prisoner gives better advice than the captain.',
    questions: [
      ['Which officer has to take Paul to Rome?', 'Julius', 'Cornelius', 'Felix', 'Festus'],
      [
        'What does Paul advise before they leave Crete?',
        'To stay there for the winter',
        'To take a smaller ship',
        'To sail only by night',
        'To hire more oarsmen',
      ],
      ['How many people are on board?', '276', '12', '40', '1,000'],
      [
        'What does he ask everybody to do before dawn?',
        'To eat something',
        'To tie themselves to the mast',
        'To write a letter home',
        'To row back',
      ],
      [
        'How do they come ashore?',
        'By swimming and on planks',
        'In the islanders’ boats',
        'On foot, at low tide',
        'They are carried by a wave',
      ],
    ],
  },
  {
    name: 'One Child, Two Mothers',
    chapter: '1 Kings 3',
    scene: 'stained-glass',
    minutes: 6,
    description: 'A young king may wish for anything. Soon he needs what he wished for.',
    questions: [
      [
        'What does Solomon ask for in his dream?',
        'A heart that can tell right from wrong',
        'A long life',
        'The defeat of his enemies',
        'More gold than any king',
      ],
      ['What do the two women argue about?', 'A baby', 'A field', 'A well', 'A necklace'],
      ['What does the king call for?', 'A sword', 'A witness', 'A pair of scales', 'A priest'],
      [
        'How does he recognise the mother?',
        'She would rather lose the child than see it hurt',
        'She knows a song that calms it',
        'The child reaches out for her',
        'She is the first to stop shouting',
      ],
    ],
  },
  {
    name: 'Wind and Fire',
    chapter: 'Acts 2',
    scene: 'dove',
    minutes: 6,
    description: 'They were told to wait. Nobody had told them how loud it would be.',
    questions: [
      ['On which feast does it happen?', 'Pentecost', 'Passover', 'Purim', 'The Feast of Booths'],
      ['What does the sound remind them of?', 'A storm', 'A trumpet', 'A waterfall', 'Thunder'],
      [
        'What amazes the visitors in the city?',
        'Each of them hears their own language',
        'The gates open by themselves',
        'Nobody is hungry any more',
        'It gets dark at noon',
      ],
      [
        'What do those who laugh put it down to?',
        'Too much wine',
        'A conspiracy',
        'A fever',
        'A theatre play',
      ],
    ],
  },
];

/**
 * Each entry is a tuple, so only the order tells the first two texts apart: both are strings, and
 * the type checker would accept them swapped. The labels in the type are there for the reader and
 * can't be used as keys; an entry is read as `const [title, description, scene] = rewards[0]`. The
 * entries have no id and no link to a quiz or a player. With five rewards, the valid indices are 0
 * to 4, and a caller that counts further gets undefined unless it wraps around, for example 7 % 5
 * = 2 for the loaf.
 */
export const rewards: [title: string, description: string, scene: SceneName][] = [
  ['A Basket From the Garden', 'Whatever is ripe that week, brought to your door.', 'flowers'],
  ['Two Seats in the Front Row', 'For a concert of your choice in Larkmere.', 'piano'],
  ['A Loaf Every Saturday', 'Four weeks from Miriam’s oven, still warm.', 'bread-and-cup'],
  ['A Trip With the Harbour Master', 'One hour on the water, with tea on board.', 'fishing-boat'],
  ['A Morning on the Hill', 'Somebody wakes you, somebody brings breakfast.', 'sunrise-hills'],
];

/** The players of the past quizzes, the latest quiz first, with their numbers of wrong answers. */
export const played: Record<string, number>[] = [
  { esther: 0, anna: 0, luke: 1, daniel: 2 },
  { grace: 0, joel: 0, naomi: 0, anna: 1, peter: 1, thomas: 1, samuel: 2, esther: 2, miriam: 3 },
  { anna: 0, luke: 0, lydia: 1, caleb: 1, hannah: 2, mateo: 3, kofi: 5 },
  { ingrid: 0, anna: 2, elias: 3 },
  { sofia: 0, noah: 0, anna: 0, clara: 1, jonas: 1, amara: 1, tobias: 2, leah: 2, isaac: 3 },
];
