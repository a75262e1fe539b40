/*
 * Shows the list components one below the other: a strip of cards, a pager, a row that can be
 * swiped away, a paged list with rows, and a paged list whose first load has failed. Only the
 * pager and the last list have state here. The page number is shared by the section's title, the
 * pager and the 'Next' button, so a change from either control reaches all three. The handlers of
 * the swiped row do nothing, so the row is not removed from here.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { MoreLikeThis } from '@/components/list/MoreLikeThis';
import { PagedList } from '@/components/list/PagedList';
import { Pager } from '@/components/list/Pager';
import { SwipeToDelete } from '@/components/list/SwipeToDelete';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';

import { SampleList } from './SampleList';
import { Section } from './Section';

/**
 * The position in the array becomes the id, so 'Study Bible' is 0 and 'Candle' is 3. Putting a
 * name in the middle shifts the ids after it.
 */
const products = [
  'Study Bible',
  'A very long title of a book about the journeys of the first churches',
  'Hymns for small choirs',
  'Candle',
].map((name, index) => ({ id: index, name }));
/**
 * The 'Next' button takes its wrap-around from the length of this array, so a picture can be added
 * here without changing the handler.
 */
const pages = [Pictures.on_boarding1, Pictures.on_boarding2, Pictures.on_boarding3];

export function Lists() {
  // Counts from zero, while the title shows one more: the start value 1 is the second picture and
  // reads 'page 2'. With three pictures, 'Next' goes from 1 to 2 and then to (2 + 1) % 3 = 0.
  const [page, setPage] = useState(1);
  // Decides both props of the last list. While it is true, `items` is null, meaning nothing was
  // ever loaded; `refresh` turns it false and `items` becomes an empty array. The list thus moves
  // from the failed state to the empty one, and it does not go back until the component is mounted
  // anew.
  const [failed, setFailed] = useState(true);

  return (
    <View style={styles.sections}>
      <Section title="Strip of cards" style={styles.wide}>
        <CommonFlatlist
          data={products}
          renderItem={({ item }) => (
            <MoreLikeThis
              image={ImageAssets.storeBanner}
              des={item.name}
              price={499}
              mrp={999}
              offPercent={50}
            />
          )}
        />
      </Section>
      <Section title={`Pager, page ${page + 1}`} style={styles.wide}>
        <View>
          <Pager
            turnsAfter={2}
            loop
            dots="red"
            dotsStyle={styles.dots}
            pages={pages}
            page={page}
            onPage={setPage}
            renderPage={(picture) => <Picture source={picture} style={styles.page} />}
          />
          <PressArea
            label="Next page"
            onPress={() => setPage((page + 1) % pages.length)}
            style={styles.next}
          >
            <Text style={CommonStyle.fontMedium14White}>Next</Text>
          </PressArea>
        </View>
      </Section>
      <Section title="Row that is swiped away" style={styles.wide}>
        <SwipeToDelete name="Candle" onPress={() => undefined} onDelete={() => undefined}>
          <Text style={[CommonStyle.fontRegular14, styles.row]}>Candle</Text>
        </SwipeToDelete>
      </Section>
      <Section title="Paged list" style={styles.list}>
        <SampleList />
      </Section>
      <Section title="Paged list, first load" style={styles.list}>
        <PagedList<{ id: number }>
          items={failed ? null : []}
          failed={failed}
          refresh={() => setFailed(false)}
          emptyPicture={Pictures.notification_empty}
          renderItem={() => null}
        />
      </Section>
    </View>
  );
}

/**
 * `page` uses `width` from ScreenSizing, which fits only because `wide` removes the side padding
 * of the section. `dots` and `next` are placed against the view around the pager, so they lie over
 * the picture. `list` has a fixed height, which bounds the paged lists inside this longer column.
 */
const styles = StyleSheet.create({
  sections: { gap: moderateScale(24) },
  wide: { paddingHorizontal: 0 },
  page: { width, height: 180 },
  dots: { position: 'absolute', left: 15, bottom: 15 },
  next: { position: 'absolute', right: 15, bottom: 10 },
  row: { padding: 15 },
  list: { height: 280, paddingHorizontal: 0 },
});
