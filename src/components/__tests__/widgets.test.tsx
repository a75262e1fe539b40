/*
 * Renders form, list, overlay and text components and drives them with presses, typed text and
 * layout events. Each test runs on Jest's fake clock, so countdowns, animations and the date stand
 * still until a test or a simulated press moves them. Components with a sheet or dialog go through
 * `shown`, which puts them in an `OverlayHost`, and the others are rendered directly. Heights come
 * from events that the tests fire themselves, because nothing is laid out under Jest.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { useState } from 'react';
import { PixelRatio, Platform, StyleSheet } from 'react-native';

import { CodeStep } from '../form/CodeStep';
import { DropDownSelectText } from '../form/DropDownSelectText';
import { FilteredField, keep } from '../form/FilteredField';
import { TextInputComp } from '../form/TextInputComp';
import { PagedList } from '../list/PagedList';
import { BottomSheet } from '../overlay/BottomSheet';
import { Dialog } from '../overlay/Dialog';
import { OverlayHost } from '../overlay/OverlayHost';
import { SuccessPopup } from '../overlay/SuccessPopup';
import { ReadMoreCommon } from '../text/ReadMoreCommon';
import { ShowMoreLessText } from '../text/ShowMoreLessText';
import { useCountdown } from '../text/useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A simulated press takes time between touching and letting go. With fake timers that time would
 * not pass by itself, so `userEvent` is told how to advance the clock.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * A later `rerender` replaces the whole tree, so it has to pass the `OverlayHost` again.
 */
const shown = (element: ReactElement) => render(<OverlayHost>{element}</OverlayHost>);
const press = (name: string | RegExp) => user.press(screen.getByRole('button', { name }));

// With `maxLength` 5, "abcd" gets no button, and `null` ends that case early. "abcde" gets the
// button but no dots, as nothing is cut. The emoji consists of several UTF-16 units and begins
// after four letters, so a plain cut at five would split it; the whole emoji has to go instead.
test.each([
  ['a shorter text', 'abcd', 'abcd', null],
  ['a text with exactly `maxLength` letters', 'abcde', 'abcdeRead more', 'abcdeRead less'],
  ['a longer text', 'abcdef', 'abcde...Read more', 'abcdefRead less'],
  ['an emoji across the cut', 'abcd🙏🏽e', 'abcd...Read more', 'abcd🙏🏽eRead less'],
])('"Read more" and "Read less" for %s', async (_name, text, closed, open) => {
  await render(<ShowMoreLessText text={text} maxLength={5} />);
  expect(screen.root).toHaveTextContent(closed);
  if (!open) return;
  await press('Read more');
  expect(screen.root).toHaveTextContent(open);
});

test.each([
  [3, false],
  [4, true],
])(
  'a text of %s lines can be expanded: %s, also if the phone enlarges texts',
  async (lines, can) => {
    const text = 'Praise the Lord. '.repeat(8);
    await render(<ReadMoreCommon description={text} totalLine={3} />);
    const shown = screen.getByText(text.trim(), { exact: false });
    expect(PixelRatio.getFontScale()).toBe(2);
    // The measured height contains the font scale of 2. With a line height of L, three lines
    // measure 6L and four measure 8L. A component that divided by L alone would count six lines in
    // the first case and offer "Read More" for a text that fits.
    const height = lines * 2 * StyleSheet.flatten(shown.props.style).lineHeight;
    await fireEvent(shown, 'layout', { nativeEvent: { layout: { height } } });
    expect(screen.queryByText('Read More') !== null).toBe(can);
  },
);

test('a country can be searched for and selected', async () => {
  const onChange = jest.fn();
  const country = (country_name: string, std_code: string, mobile_digit: number) => ({
    country_name,
    std_code,
    mobile_digit,
    country_code: country_name,
    country_image: '',
  });
  const data = [country('India', '91', 10), country('Kenya', '254', 9)];
  // `selectedValue` stays "91" whatever `onChange` reports, which is why the button is still
  // called "Country code +91" after Kenya was chosen.
  const fieldWith = (countries: typeof data) => (
    <DropDownSelectText data={countries} selectedValue="91" onChange={onChange} />
  );
  await shown(fieldWith(data));

  await press('Country code +91');
  await fireEvent.changeText(screen.getByLabelText('Search'), 'ken');
  expect(screen.queryByText('India')).toBeNull();
  // A press while the sheet is still opening is ignored.
  await user.press(screen.getByRole('radio', { name: /Kenya/ }));
  expect(onChange).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1000));
  await user.press(screen.getByRole('radio', { name: /Kenya/ }));
  // Comparing the full list of calls also shows that the early press was dropped and not carried
  // out later.
  expect(onChange.mock.calls).toEqual([['254', 9]]);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Choose a Country')).toBeNull();

  await press('Country code +91');
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('ken');
  expect(screen.queryByText('India')).toBeNull();

  // The old search doesn't apply to other countries.
  const others = [country('Peru', '51', 9)];
  // The sheet is still open here, and the same components stay mounted with new data, so the typed
  // "ken" survives although Peru doesn't match it.
  await screen.rerender(<OverlayHost>{fieldWith(others)}</OverlayHost>);
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('ken');
  expect(screen.getByRole('radio', { name: /Peru/ })).toBeVisible();
});

test('a closed sheet keeps presses from the screen below until a double press has ended', async () => {
  const { rerender } = await shown(
    <BottomSheet title="Menu" onClose={jest.fn()}>
      {null}
    </BottomSheet>,
  );
  // Hidden elements are included, so that a sheet which is already hidden from screen readers
  // still counts as covering the screen.
  const cover = () => screen.queryByText('Menu', { includeHiddenElements: true });
  await rerender(<OverlayHost>{null}</OverlayHost>);
  // The two steps of 300 ms enclose the moment of removal: the sheet must still be there after 300
  // ms and be gone after 600 ms.
  await act(() => jest.advanceTimersByTime(300));
  expect(cover()).not.toBeNull();
  await act(() => jest.advanceTimersByTime(300));
  expect(cover()).toBeNull();
});

/**
 * Plays the part of a screen around `CodeStep`: it keeps the code, and a resend empties the field
 * and restarts the countdown. `from` is in seconds, so 120 is shown as 02:00.
 */
function Code({ from }: { from: number }) {
  const [code, setCode] = useState('');
  const countdown = useCountdown(from);
  return (
    <CodeStep
      code={code}
      onChangeCode={setCode}
      countdown={countdown}
      onResend={() => {
        setCode('');
        countdown.start();
      }}
    />
  );
}

test('the field for a code accepts typed and pasted digits, at most six', async () => {
  await render(<Code from={0} />);
  const field = screen.getByLabelText('6 digit code');
  await fireEvent.changeText(field, '12a');
  expect(field).toHaveDisplayValue('12');
  // Other characters must be dropped before the text is shortened. The first six characters, "Your
  // c", contain no digit, whereas the digits 1234567 cut to six give 123456.
  await fireEvent.changeText(field, 'Your code: 123 4567');
  expect(field).toHaveDisplayValue('123456');
});

test('a new code can be requested when the countdown has ended', async () => {
  await render(<Code from={120} />);
  expect(screen.getByText('Resend in 02:00')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Resend in 01:59')).toBeOnTheScreen();
  // The phone corrects its clock.
  jest.setSystemTime(Date.now() - 5 * 60_000);
  // At 01:59 the clock went back by 300 seconds. A countdown that compared the date with a fixed
  // end would now have 119 + 300 - 119 = 300 seconds left and show 05:00.
  await act(() => jest.advanceTimersByTime(119_000));
  expect(screen.getByText('Resend in 00:01')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(1000));
  // The field is filled first, so that the last check can tell whether the resend has emptied it.
  await fireEvent.changeText(screen.getByLabelText('6 digit code'), '111111');
  await press('Resend OTP');
  expect(screen.getByText('Resend in 02:00')).toBeOnTheScreen();
  expect(screen.getByLabelText('6 digit code')).toHaveDisplayValue('');
});

test('a list shows that it is empty, has ended or has failed, and can then load again', async () => {
  const refresh = jest.fn();
  const loadMore = jest.fn();
  // `props` is spread last, so each step can replace the defaults, including `items={null}`, which
  // stands for a list without a result yet.
  const list = (props: object) => (
    <PagedList
      items={null}
      refresh={refresh}
      loadMore={loadMore}
      endText="The end"
      endAfter={1}
      renderItem={() => null}
      {...props}
    />
  );
  const one = [{ id: 1 }];
  const { rerender } = await render(list({ failed: true }));
  await press('Try again');
  expect(refresh).toHaveBeenCalledTimes(1);

  await rerender(list({ items: [] }));
  expect(screen.getByText('No Data Found')).toBeOnTheScreen();
  // `endAfter` is 1, and the end text needs more items than that: one item doesn't show it, two
  // do.
  await rerender(list({ items: one }));
  expect(screen.queryByText('The end')).toBeNull();
  await rerender(list({ items: [...one, { id: 2 }] }));
  expect(screen.getByText('The end')).toBeOnTheScreen();

  await act(() => jest.advanceTimersByTime(1000));
  // Earlier steps may have asked for more items. Clearing those calls makes the count below belong
  // to the press alone, which must call `loadMore` and not `refresh` now that there are items.
  loadMore.mockClear();
  await rerender(list({ items: one, hasMore: true, failed: true }));
  await press(/Try again/);
  expect(loadMore).toHaveBeenCalledTimes(1);
});

test.each([
  ['list', 'rows'],
  ['rows', 'list'],
])(
  'a short list loads more if the height of its %s is known before that of its %s',
  async (first) => {
    const loadMore = jest.fn();
    // React Native's lists count `onEndReachedThreshold` in visible lengths. For a height of 800,
    // -100 lies 80,000 points beyond the end, where no scroll position gets, so loading has to
    // follow from comparing the two heights.
    await render(
      <PagedList
        items={[{ id: 1 }]}
        hasMore
        loadMore={loadMore}
        renderItem={() => null}
        onEndReachedThreshold={-100}
        testID="list"
      />,
    );
    const list = screen.getByTestId('list');
    const layout = { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 800 } } };
    const measures = {
      list: () => fireEvent(list, 'layout', layout),
      rows: () => fireEvent(list, 'contentSizeChange', 390, 200),
    };
    // One height alone proves nothing. Once both are known, in either order, rows of 200 leave a
    // list of 800 partly empty, and it can't be scrolled to ask for more.
    await measures[first as 'list' | 'rows']();
    expect(loadMore).not.toHaveBeenCalled();
    await measures[first === 'list' ? 'rows' : 'list']();
    expect(loadMore).toHaveBeenCalled();
  },
);

test('a list loads more if the person scrolls to its end very fast', async () => {
  const loadMore = jest.fn();
  const list = (items: object[] | null) => (
    <PagedList items={items} hasMore loadMore={loadMore} renderItem={() => null} testID="list" />
  );
  const { rerender } = await render(list(null));
  const size = { width: 390, height: 800 };
  await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: size } });
  await rerender(list([{ id: 1 }, { id: 2 }]));
  await fireEvent(screen.getByTestId('list'), 'contentSizeChange', 390, 2400);
  const flungTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('list'), {
      nativeEvent: {
        contentSize: { width: 390, height: 2400 },
        contentOffset: { x: 0, y },
        layoutMeasurement: size,
      },
    });
  // The end is at offset 2400 - 800 = 1600. At 800, one visible length is still below the screen,
  // and the next event jumps straight to the end with no positions between.
  await flungTo(800);
  expect(loadMore).not.toHaveBeenCalled();
  await flungTo(1600);
  expect(loadMore).toHaveBeenCalled();
});

// Number keyboards can produce Arabic or Persian digits and the decimal sign "٫". These become
// ASCII for "phone-pad" and "numeric", while ordinary text keeps its own digits.
test.each([
  ['phone-pad', '+٩١ ९८', '+91 98'],
  ['numeric', '۱۲٫۵', '12.5'],
  ['default', 'Psalm ٢٣', 'Psalm ٢٣'],
] as const)('fields with the keyboard "%s" take "%s" as "%s"', async (keyboard, text, value) => {
  const change = jest.fn();
  await render(
    <>
      <TextInputComp label="Light" keyboardType={keyboard} onChangeTxt={change} />
      <FilteredField
        placeholder="Dark"
        keyboardType={keyboard}
        filter={keep.all}
        onChangeText={change}
      />
    </>,
  );
  await fireEvent.changeText(screen.getByLabelText('Light'), text);
  await fireEvent.changeText(screen.getByLabelText('Dark'), text);
  expect(change.mock.calls).toEqual([[value], [value]]);
});

test('selected letters can be read', async () => {
  await render(<FilteredField placeholder="Name" value="Ruth" onChangeText={jest.fn()} />);
  const { selectionColor, cursorColor, style } = screen.getByLabelText('Name').props;
  const { color } = StyleSheet.flatten(style);
  // Behind selected letters, an iPhone draws the colour transparent, and Android as it is.
  if (Platform.OS === 'android') expect(selectionColor).not.toBe(color);
  // Where `cursorColor` isn't set, `selectionColor` also colours the cursor, so the fallback
  // checks that the cursor matches the text in both cases.
  expect(cursorColor ?? selectionColor).toBe(color);
});

test('a tap beside a dialog closes it, but not the message about a sent form', async () => {
  const close = jest.fn();
  const tapBeside = async () => {
    // A second passes first, so that an overlay that is still opening doesn't ignore the tap.
    await act(() => jest.advanceTimersByTime(1000));
    const [backdrop] = screen.container.queryAll(({ props }) => 'onResponderRelease' in props);
    await fireEvent(backdrop, 'responderRelease');
  };
  await shown(<SuccessPopup onPress={close} />);
  await tapBeside();
  expect(close).not.toHaveBeenCalled();
  // `screen` now refers to this newest render. `close` had no calls up to here, so the single call
  // below comes from the dialog.
  await shown(<Dialog title="Leave?" onConfirm={jest.fn()} onCancel={close} />);
  await tapBeside();
  expect(close).toHaveBeenCalledTimes(1);
});
