/*
 * Loads the questions, shows each on a page of its own and sends the answers one at a time. The
 * chosen options live in the shared registration answers, keyed by question id, while the page
 * number is local to the pager. A button press checks the choice, submits it and moves on only
 * after success. The last answer is marked as the final one and leads to the next registration
 * step.
 */
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RadioMark } from '@/components/form/RadioMark';
import { FormPageContext } from '@/components/keyboard/FormPage';
import { Pager } from '@/components/list/Pager';
import { DarkPage, PAGE_MARGIN } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { height, moderateScale, width } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { filled, type Id, id, list, type Of, record, text } from '@/core/records/shape';
import { ConstantData } from '@/core/text/ConstantData';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { registration } from './steps';

/**
 * The names are close: "option" is the list of choices, and "options" inside it is the label of
 * one choice. In the registration answers, "options" is something else again, a map from question
 * id to chosen option id.
 */
const bibleQuestion = record({
  id,
  question: text,
  option: list(record({ id, options: text })),
});
type Question = Of<typeof bibleQuestion>;

/** The first step: a few questions. */
export function BibleQuestion({ route }: ScreenProps<'BibleQuestion'>) {
  const { data, failed, reload } = useLoad({
    path: ApiList.USER_GET_QUESTION,
    token: 'temporary',
    reads: filled(list(bibleQuestion)),
  });
  // Questions is mounted only once there is data, so it can take its first page and last index
  // from a loaded list.
  return (
    <DarkPage heading={'Bible\nQuestions'} text="Please choose the correct answer.">
      <Loaded
        dark
        value={data}
        failed={failed}
        onRetry={reload}
        failedText="The questions could not be loaded."
      >
        {(questions) => (
          <Questions
            questions={questions}
            onEnd={() => replaceScreen(route, registration.after('BibleQuestion'))}
          />
        )}
      </Loaded>
    </DarkPage>
  );
}

/** One question per page. Each answer is sent before the next page opens. */
function Questions({ questions, onEnd }: { questions: Question[]; onEnd: () => void }) {
  // Counts from zero; the number printed on the card is one higher.
  const [page, setPage] = useState(0);
  const [{ options }, fill] = registration.useAnswers();
  const { submit } = useSubmit();
  // With a single question this is 0, so the first page already has the Submit button.
  const last = questions.length - 1;

  // Sends the answer of the card whose button was pressed. With question ids 4, 7 and 9, index 1
  // sends question 7 with its option, the list "4,7,9" and no type, then opens page 2. Index 2
  // sends question 9 with the type "submit", then calls onEnd.
  async function answer(index: number) {
    const { id: question_id } = questions[index];
    const option_id = options[question_id];
    // Compared with undefined and not tested for truth, so an id of 0 would still count as a
    // choice.
    if (option_id === undefined) {
      return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_ANSWERS);
    }
    // The ids of the whole set go along with each answer, not only with the last.
    const outcome = await submit({
      path: ApiList.USER_SUBMIT_ANSWER,
      fields: {
        question_id,
        option_id,
        total_question: questions.map((question) => question.id).join(','),
        type: index === last ? 'submit' : undefined,
      },
      token: 'temporary',
    });
    // After any other outcome the page and the choice stay as they are, so pressing the button
    // again sends the same answer.
    if (outcome.kind !== 'done') return;
    if (index === last) onEnd();
    else setPage(index + 1);
  }

  // Choosing an option copies the map and replaces one entry, so the answers to other questions
  // survive: adding 7 to { 4: 1 } leaves the entry for 4 in place. The button passes its own
  // card's index and does not rely on the page state.
  return (
    <Pager
      pages={questions}
      keyOf={({ id }) => String(id)}
      page={page}
      onPage={setPage}
      dots="white"
      dotsStyle={styles.dots}
      style={styles.pager}
      renderPage={(question, index) => (
        <QuestionCard
          question={question}
          number={index + 1}
          isCurrent={index === page}
          chosen={options[question.id]}
          onChoose={(option) => fill({ options: { ...options, [question.id]: option } })}
        >
          <WhiteButton title={index === last ? 'Submit' : 'Next'} onPress={() => answer(index)} />
        </QuestionCard>
      )}
    />
  );
}

interface QuestionCardProps {
  question: Question;
  number: number;
  /**
   * Makes the card scroll the form to its top when its page becomes the current one.
   */
  isCurrent: boolean;
  chosen: Id | undefined;
  onChoose: (option: Id) => void;
  children: ReactNode;
}

function QuestionCard({
  question: { question, option },
  number,
  isCurrent,
  chosen,
  onChoose,
  children,
}: QuestionCardProps) {
  // The cards share one scrolling form, which is why only the current card may move it. Outside
  // such a form the context may be empty, and the scroll is then skipped.
  const form = useContext(FormPageContext);
  // The previous question may have been long, and the page scrolled down.
  useEffect(() => {
    if (isCurrent) form?.current?.scrollTo({ y: 0 });
  }, [form, isCurrent]);

  // The question is trimmed both for display and for the group's label, so spaces or line breaks
  // around the server's text have no effect on either.
  return (
    <Panel style={styles.card}>
      <View style={styles.number}>
        <Text style={[CommonStyle.fontMedium16, styles.numberText]}>{number}</Text>
      </View>
      <Text role="heading" style={[CommonStyle.fontMedium18White, styles.question]}>
        {question.trim()}
      </Text>
      <View role="radiogroup" aria-label={question.trim()} style={styles.options}>
        {option.map(({ id, options }) => (
          <PressArea
            key={id}
            role="radio"
            aria-checked={id === chosen}
            onPress={() => onChoose(id)}
            style={styles.option}
          >
            <RadioMark dark chosen={id === chosen} />
            <Text style={[CommonStyle.fontRegular15White, styles.optionText]}>{options}</Text>
          </PressArea>
        ))}
      </View>
      {children}
    </Panel>
  );
}

/**
 * The pager's negative margin cancels the page margin, and each card adds it back, so cards line
 * up with the heading while the pages span the window. The card's minimum height takes the smaller
 * limit: a 390 by 844 window gives 585 from the width, and 375 by 667 gives about 467 from the
 * height.
 */
const styles = StyleSheet.create({
  // The pages are as wide as the window, so that they turn from edge to edge.
  pager: { marginHorizontal: -PAGE_MARGIN },
  card: {
    flexGrow: 1,
    // The button stays in sight on short phones.
    minHeight: Math.min(width * 1.5, height * 0.7),
    marginHorizontal: PAGE_MARGIN,
  },
  number: {
    width: moderateScale(40),
    height: moderateScale(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(20),
    alignSelf: 'center',
    backgroundColor: Colors.Common_White,
  },
  numberText: { color: Colors.Common_Red },
  question: { textAlign: 'center' },
  options: { flexGrow: 1 },
  option: {
    ...inRow(12),
    paddingVertical: moderateScale(12),
  },
  optionText: { flex: 1 },
  dots: { marginTop: moderateScale(18) },
});
