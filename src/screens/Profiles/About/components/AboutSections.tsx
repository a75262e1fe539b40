/*
 * Draws the sections of a profile as one scrolling page, for the member and for others alike.
 * Whether `onEdit` is given decides between the two: with it, sections with entries start with
 * lines that add one, and without it, an empty list shows its `none` line instead. Presses only
 * report upwards what to edit or whose audience to change; the parent opens the sheets. Rows are
 * keyed by id, or by title if they have none, so titles must differ among the rows without ids in
 * a section.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { ChangedSection } from '../../components/ChangedSection';
import type { AboutRow, AboutSection, Audience } from '../sections';
import { newEntry } from '../sheets';
import { Badge } from './Badge';
import { ProfileAboutInfo } from './ProfileAboutInfo';

interface AboutSectionsProps {
  sections: AboutSection[];
  /** Called by the edit buttons. Without it there are none, as in the profiles of others. */
  onEdit?: (edits: NonNullable<AboutRow['edits']>) => void;
  /**
   * Called with the audience of the pressed row. Without it, `ProfileAboutInfo` draws no chip even
   * if the row has an audience.
   */
  onAudience?: (audience: Audience) => void;
}

export function AboutSections({ sections, onEdit, onAudience }: AboutSectionsProps) {
  // Gives undefined instead of a handler that does nothing, because `ProfileAboutInfo` draws its
  // edit button whenever it gets a handler.
  const editing = (edits: AboutRow['edits']) => (onEdit && edits ? () => onEdit(edits) : undefined);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {sections.map(({ title, edits, entries, rows }) => (
        <ChangedSection key={title} title={title} onEdit={editing(edits)}>
          {onEdit &&
            entries?.adds.map(({ icon, text, sheet }) => (
              <PressArea
                key={text}
                onPress={() => onEdit({ sheet, form: newEntry(sheet) })}
                style={styles.line}
              >
                <RedLine icon={icon} text={text} />
              </PressArea>
            ))}
          {!onEdit && entries && rows.length === 0 && (
            <View style={styles.line}>
              <RedLine {...entries.none} />
            </View>
          )}
          {rows.map((row, index) => (
            <ProfileAboutInfo
              key={row.id ?? row.title}
              row={row}
              divided={index > 0}
              isEntry={entries !== undefined}
              onEdit={editing(row.edits)}
              onAudience={onAudience}
            />
          ))}
        </ChangedSection>
      ))}
    </ScrollView>
  );
}

/**
 * A fragment without a layout of its own: the parent has to put the badge and the text in a row,
 * as `styles.line` does.
 */
const RedLine = ({ icon, text }: { icon: PictureSource; text: string }) => (
  <>
    <Badge icon={icon} />
    <Text style={styles.text}>{text}</Text>
  </>
);

const styles = StyleSheet.create({
  page: { paddingBottom: edges.bottom + moderateScale(16) },
  line: inRow(12),
  text: { ...CommonStyle.fontMedium14, flex: 1, color: Colors.Common_Red },
});
