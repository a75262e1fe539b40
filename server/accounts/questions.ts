/**
 * Holds the quiz of the registration and checks the answers to it. The right answers stay in
 * `texts`; `questions` is made from it without them and in the same order, so one index fits both.
 */
const texts: { question: string; options: string[]; answer: string }[] = [
  {
    question: 'Who built the ark?',
    options: ['Moses', 'Noah', 'Jonah', 'Peter'],
    answer: 'Noah',
  },
  {
    question: 'In which town was Jesus born?',
    options: ['Nazareth', 'Jerusalem', 'Bethlehem', 'Capernaum'],
    answer: 'Bethlehem',
  },
  {
    question: 'How many apostles did Jesus choose?',
    options: ['Twelve', 'Seven', 'Ten', 'Forty'],
    answer: 'Twelve',
  },
];

/** The questions that new members answer during the registration. */
export const questions = texts.map(({ question, options }, index) => ({
  id: index + 1,
  question,
  option: options.map((text, place) => ({ id: (index + 1) * 10 + place, options: text })),
}));

export function isRightAnswer(questionId: string | undefined, optionId: string | undefined) {
  const index = questions.findIndex(({ id }) => id === Number(questionId));
  // An unknown question gives index -1, so `chosen` is undefined and `texts` isn't read. Question
  // "2" with option "22" leads to index 1 and place 2, which is Bethlehem.
  const chosen = questions[index]?.option.find(({ id }) => id === Number(optionId));
  return chosen !== undefined && chosen.options === texts[index].answer;
}
