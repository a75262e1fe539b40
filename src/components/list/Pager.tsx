import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { outOfReach } from '../overlay/outOfReach';
import { Colors } from '../theme/Colors';
import { width as windowWidth } from '../theme/ScreenSizing';
import { useMouseScroll } from './useMouseScroll';
import { useTurning } from './useTurning';

interface PagerProps<Page> {
  pages: readonly Page[];
  renderPage: (page: Page, index: number) => ReactNode;
  keyOf?: (page: Page, index: number) => string;
  /** The index of the first shown page. A later change scrolls to that page. */
  page?: number;
  onPage?: (index: number) => void;
  /** Shows a changed `page` without an animation, which a press could stop halfway. */
  jumps?: boolean;
  /** The width of a page. By default it is that of the window. */
  width?: number;
  /** Shows the next page by itself after this number of seconds. */
  turnsAfter?: number;
  /** With `turnsAfter`: shows the first page again after the last one. */
  loop?: boolean;
  /** The colour of the current page's dot. */
  dots?: keyof typeof dotColors;
  dotsStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const dotColors = {
  white: { current: Colors.Common_White, other: Colors.Common_WhiteOpacity },
  red: { current: Colors.DOT_RED, other: Colors.DOT_GREY_50 },
};

/** The longest time that the animation to another `page` takes, in ms. */
const GLIDE = 700;

/** Pages side by side, of which one is visible. They change by swipe, mouse or arrow keys. */
export function Pager<Page>({
  pages,
  renderPage,
  keyOf = (_page, index) => String(index),
  page = 0,
  onPage,
  jumps = false,
  width = windowWidth,
  turnsAfter,
  loop = false,
  dots,
  dotsStyle,
  style,
}: PagerProps<Page>) {
  const list = useRef<FlatList<Page>>(null);
  const [current, setCurrent] = useState(page);
  const shown = useRef(page);
  /** The page to which an animation leads, and its latest end. `onPage` ignores the pages in between. */
  const glide = useRef({ to: page, until: 0 });
  useMouseScroll(list);

  const turnTo = (index: number, animated = true) =>
    list.current?.scrollToOffset({ offset: index * width, animated });
  useEffect(() => {
    if (page === shown.current) return;
    glide.current = { to: page, until: performance.now() + GLIDE };
    list.current?.scrollToOffset({ offset: page * width, animated: !jumps });
  }, [page, width, jumps]);

  const held = useTurning({
    seconds: turnsAfter,
    page: current,
    turn: () => {
      if (current < pages.length - 1) turnTo(current + 1);
      else if (loop) turnTo(0);
    },
  });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (index === shown.current || index < 0 || index >= pages.length) return;
    if (index !== glide.current.to && performance.now() < glide.current.until) return;
    shown.current = index;
    setCurrent(index);
    onPage?.(index);
  };

  return (
    <View
      style={style}
      {...held}
      onTouchStart={() => {
        held.onTouchStart();
        glide.current.until = 0;
      }}
    >
      <FlatList
        ref={list}
        data={pages}
        horizontal
        pagingEnabled
        tabIndex={0}
        aria-label="Pages"
        showsHorizontalScrollIndicator={false}
        initialScrollIndex={page}
        getItemLayout={(_pages, index) => ({ length: width, offset: width * index, index })}
        keyExtractor={keyOf}
        CellRendererComponent={Cell}
        extraData={current}
        renderItem={({ item, index }) => (
          <View style={{ width }} {...outOfReach(index !== current)}>
            {renderPage(item, index)}
          </View>
        )}
        // A browser can't scroll a covered list, so the page may have to be corrected now.
        onLayout={() => page !== shown.current && turnTo(page, false)}
        onScroll={follow}
        scrollEventThrottle={32}
      />
      {dots && pages.length > 1 && (
        <View
          accessible
          role="img"
          aria-label={`Page ${current + 1} of ${pages.length}`}
          style={[styles.dots, dotsStyle]}
        >
          {pages.map((item, index) => (
            <View
              key={keyOf(item, index)}
              style={
                index === current
                  ? [styles.currentDot, { backgroundColor: dotColors[dots].current }]
                  : [styles.dot, { backgroundColor: dotColors[dots].other }]
              }
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Makes a page as high as the pager. In a browser it would only be as high as its content. */
function Cell({ children, onLayout }: ViewProps) {
  return (
    <View onLayout={onLayout} style={styles.cell}>
      {children}
    </View>
  );
}

const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  dot: circle(10),
  currentDot: circle(12),
});
