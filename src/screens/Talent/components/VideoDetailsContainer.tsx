/*
 * Shows a talent's title, type and performer, and below them a total for each score. `Audience`
 * passes in the talent that `useStage` has merged with the latest scores, so the totals follow the
 * member's own score once it is answered. The `total` of an entry in `scores` is the name of a
 * field in `Talent`, which gives both the number and the key. The coloured pictures are used here
 * whatever the member's own score is.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { Talent } from '@/core/records/talent';

import { talentTypes } from '../data';
import { scores } from '../scores';

/** The title, type and performer of a talent, and how often each score was given. */
export const VideoDetailsContainer = ({ talent }: { talent: Talent }) => (
  <View style={styles.box}>
    <Text role="heading" numberOfLines={linesOf(2)} style={styles.title}>
      {talent.title}
    </Text>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.text, styles.type]}>
        {talentTypes[talent.talent_type]}
      </Text>
      <View style={styles.dot} />
      <Text numberOfLines={linesOf(1)} style={[styles.text, styles.name]}>
        {talent.full_name}
      </Text>
    </View>
    <View style={styles.totals}>
      {scores.map(({ label, total, picture }) => (
        <View
          accessible
          key={total}
          role="img"
          aria-label={`${label}: ${talent[total]}`}
          style={styles.total}
        >
          <Icon source={picture} size={17} />
          <Text style={CommonStyle.fontMedium13Grey}>{talent[total]}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * `name` needs its `flexShrink` because the default in React Native is 0, and a long name would
 * run past the edge.
 */
const styles = StyleSheet.create({
  box: { gap: moderateScale(7), padding: moderateScale(15) },
  title: { ...CommonStyle.fontMedium20Grey, textTransform: 'capitalize' },
  line: inRow(8),
  text: { ...CommonStyle.fontRegular14, color: Colors.GREY4A4A },
  // The type is never cut, only a long name.
  type: { flexShrink: 0 },
  name: { flexShrink: 1 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: Colors.Common_Red },
  totals: inRow(18),
  total: inRow(5),
});
