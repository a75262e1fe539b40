/*
 * Draws a button for each entry of `scores` and reports a tap by the entry's code. It keeps no
 * state: `own` decides which button is coloured, and `score` in `useStage` decides whether a tap
 * gives the score or takes it back.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { scores } from '../scores';

interface ScoreBarProps {
  /** The code of the member's own score, if there is one. */
  own: string;
  /**
   * Is called for the member's own score too.
   */
  onScore: (code: string) => void;
}

/** The buttons for the scores. A second tap on the same one takes the score back. */
export const ScoreBar = ({ own, onScore }: ScoreBarProps) => (
  <View style={styles.bar}>
    {scores.map(({ code, label, color, picture, grey }, at) => {
      // With `own` at '2' only "Good" is coloured. If it matches no code, all the buttons are
      // grey.
      const isOwn = code === own;
      return (
        <PressArea
          key={code}
          aria-pressed={isOwn}
          onPress={() => onScore(code)}
          style={[styles.cell, at > 0 && styles.line]}
        >
          <Icon source={isOwn ? picture : grey} size={26} />
          <Text style={[CommonStyle.fontMedium13, { color: isOwn ? color : Colors.GREY9898 }]}>
            {label}
          </Text>
        </PressArea>
      );
    })}
  </View>
);

const LINE = { borderColor: Colors.LineGreyColor };

/**
 * The cells share the width equally. `line` goes on each cell but the first, so lines appear only
 * between them.
 */
const styles = StyleSheet.create({
  bar: { ...LINE, flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1 },
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(5),
    paddingVertical: moderateScale(11),
  },
  line: { ...LINE, borderLeftWidth: 1 },
});
