/*
 * Lists the NGOs that the route brings, each with a badge for its approval. Nothing is loaded
 * here, and without params the list is empty. A pressed NGO opens with type 0, which makes
 * `NgoDetails` treat it as the member's own and offer editing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { codeTable } from '@/core/records/codeTable';
import type { NgoProfile } from '@/core/records/ngo';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { NgoList } from './components/NgoList';

/** The NGOs that the member has registered, and whether they are approved. */
export const NgoRegisterByMe = ({ route }: ScreenProps<'NgoRegisterByMe'>) => (
  <Page title="NGO's">
    <NgoList
      items={route.params?.data ?? []}
      onOpen={(ngo) => open('NgoDetails', { ngoDetails: ngo, type: 0 })}
      badgeOf={(ngo) => <ApprovalBadge ngo={ngo} />}
    />
  </Page>
);

/**
 * Each code has a label and the tint that lies behind it.
 */
const approvals: Record<string, [label: string, tint: string] | undefined> = codeTable({
  0: ['Pending', Colors.BADGE_ORANGE],
  1: ['Approved', Colors.BADGE_GREEN],
  2: ['Reject', Colors.BADGE_RED],
});

function ApprovalBadge({ ngo }: { ngo: NgoProfile }) {
  // '1' gives "Approved" on the green tint. An unknown code leaves an empty label on the black
  // one.
  const [label, backgroundColor] = approvals[ngo.is_approved] ?? ['', Colors.BADGE_BLACK];
  return (
    <View style={styles.badge}>
      <Text style={[styles.label, { backgroundColor }]}>{label}</Text>
    </View>
  );
}

/**
 * The badge sits in the bottom right corner of its container. `overflow` cuts the label's tint to
 * the rounded corner, which it would otherwise cover.
 */
const styles = StyleSheet.create({
  // The dark background below the tint keeps the label readable on any picture.
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    overflow: 'hidden',
    borderTopLeftRadius: moderateScale(12),
    backgroundColor: Colors.Common_BLACK_50,
  },
  label: {
    ...CommonStyle.fontMedium13White,
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(7),
  },
});
