import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { ChoiceField } from '@/components/form/ChoiceField';
import { useFaults } from '@/components/form/useFaults';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { PreferenceEditor } from './PreferenceEditor';

interface RangeEditorProps {
  title: string;
  /** Shown above the range. */
  heading: string;
  /** What is wrong with the range, if anything. */
  fault: string | undefined;
  /** Called only if the range has no fault. */
  onApply: () => void;
  children: ReactNode;
}

/** The page for a preference with a lower and an upper value, such as the age. */
export function RangeEditor({ title, heading, fault, onApply, children }: RangeEditorProps) {
  const faults = useFaults({ range: fault });
  return (
    <PreferenceEditor title={title} onApply={() => !faults.found() && onApply()}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          {heading}
        </Text>
        <ChoiceField {...faults.of('range')}>{children}</ChoiceField>
      </ScrollView>
    </PreferenceEditor>
  );
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(14), padding: moderateScale(20) },
});
