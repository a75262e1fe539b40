/*
 * Shows a titled list of pressable names, whatever kind of record the rows are. The caller hands
 * over a stored result, a way to name a row and an action for a press, while Loaded receives the
 * value, the failure and the retry. Row ties these together, so nameOf and onPress are checked
 * against the type of the rows.
 */
import { FlatList, StyleSheet, Text } from 'react-native';

import { Page } from '@/components/page/Page';
import { Glyph } from '@/components/picture/Glyph';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/**
 * Rows need no id, and equal names do no harm, because the position in the list is the key.
 */
interface NamesPageProps<Row> {
  title: string;
  /** The result of `useStored`. */
  rows: { value: Row[] | null; failed: boolean; reload: () => unknown };
  /**
   * Runs while a row is drawn, so it must have no side effects.
   */
  nameOf: (row: Row) => string;
  /**
   * The index counts from 0. QuizReferences hands it on to Lecture.
   */
  onPress: (row: Row, index: number) => void;
}

/** A list of books, chapters or verses to choose from. */
export const NamesPage = <Row,>({ title, rows, nameOf, onPress }: NamesPageProps<Row>) => (
  <Page title={title}>
    <Loaded value={rows.value} failed={rows.failed} onRetry={rows.reload}>
      {(all) => (
        <FlatList
          data={all}
          keyExtractor={(_row, index) => String(index)}
          renderItem={({ item, index }) => (
            <PressArea onPress={() => onPress(item, index)} style={styles.row}>
              <Text style={[CommonStyle.fontRegular16, styles.name]}>{nameOf(item)}</Text>
              <Glyph name="chevronRight" size={12} color={Colors.GREY9898} />
            </PressArea>
          )}
          contentContainerStyle={styles.list}
        />
      )}
    </Loaded>
  </Page>
);

const styles = StyleSheet.create({
  list: { gap: moderateScale(5), padding: moderateScale(15) },
  row: {
    minHeight: moderateScale(52),
    ...inRow(10),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
  name: { flex: 1, color: Colors.GREY4A4A },
});
