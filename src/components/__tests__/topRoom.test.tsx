/*
 * Renders pages, lists and sheets under a window with a notch and adds up the space above the text
 * 'Top'. The sum must equal the notch exactly: less would put the text beneath it, and more would
 * mean that nested wrappers have each left the space free.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';

import { BottomSheet } from '../overlay/BottomSheet';
import { OptionSheet } from '../overlay/OptionSheet';
import { OverlayHost } from '../overlay/OverlayHost';
import { ScreenWrapper } from '../page/ScreenWrapper';
import { GradientWrapper } from '../theme/GradientWrapper';

const NOTCH = 47;
// Jest lifts this call above `NOTCH`, so the factory repeats the 47. Both numbers have to be
// changed together.
jest.mock('@/platform/screen/windowEdges', () => ({
  windowEdges: () => ({ top: 47, right: 0, bottom: 34, left: 0 }),
}));

/** The space that the views around a text leave free above it. */
function roomAbove(text: string): number {
  let room = 0;
  // The walk goes from the text up to the root. Only `paddingTop` and `marginTop` count, so space
  // given by `padding`, `paddingVertical` or a position isn't noticed here.
  for (let view = screen.getByText(text).parent; view; view = view.parent) {
    const { paddingTop = 0, marginTop = 0 } = StyleSheet.flatten(view.props.style) ?? {};
    room += paddingTop + marginTop;
  }
  return room;
}

const page = (
  <GradientWrapper>
    <Text>Top</Text>
  </GradientWrapper>
);
const options = (height?: number) => (
  <OptionSheet
    open
    title="Top"
    height={height}
    options={[]}
    rowOf={(option) => option}
    onPress={jest.fn()}
    onClose={jest.fn()}
  />
);

test.each<[string, ReactElement]>([
  ['a page of its own', page],
  ['a page in a frame', <ScreenWrapper key="">{page}</ScreenWrapper>],
  ['a list that fills the window', options()],
  ['a lower list, which grows when the keyboard opens', options(0.6)],
  [
    'a sheet, which grows too',
    <BottomSheet key="" onClose={jest.fn()}>
      <Text>Top</Text>
    </BottomSheet>,
  ],
])('%s begins below the notch', async (_name, element) => {
  await render(<OverlayHost>{element}</OverlayHost>);
  expect(roomAbove('Top')).toBe(NOTCH);
});
