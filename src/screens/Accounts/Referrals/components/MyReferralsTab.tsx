/*
 * Shows the referred members from the store under month headings, with the amount earned above
 * them. Nothing is loaded here: pulling down calls the parent's function, and the new rows arrive
 * through the store. The grouping is worked out again at each render from the stored list, so
 * there is no second copy to keep in step.
 */
import { SectionList, StyleSheet, Text, View } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { height, linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { ReferredUser } from '@/core/records/referrals';
import { useStore } from '@/core/store/Store';
import { fromLocal, written } from '@/core/text/time';

import { organizeDataByMonthAndYear } from '../referralSections';

interface MyReferralsTabProps {
  /**
   * Held by the parent, as it owns the request; this component only passes it to the pull-down
   * indicator.
   */
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * With no result in the store, the list falls back to an empty array and the amount to 0, so the
 * tab can be drawn before the first answer.
 */
export function MyReferralsTab({ refreshing, onRefresh }: MyReferralsTabProps) {
  // During a search, the previous results stay until the new ones arrive.
  const referred = useStore((state) => state.referralReducer.referredUsers);

  // The amount is part of the list header, so it shows above the empty message too. A row's key
  // joins the email and the registration date, which keeps two entries with the same email apart
  // as long as their dates differ.
  return (
    <SectionList
      sections={organizeDataByMonthAndYear(referred?.referral_user_list ?? [])}
      keyExtractor={({ email, created_date }) => `${email} ${created_date}`}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={
        <View style={styles.earned}>
          <Text style={CommonStyle.fontRegular14Grey}>Incentives Earned</Text>
          <Text style={[CommonStyle.fontMedium28, styles.amount]}>
            ${referred?.remain_amount || 0}
          </Text>
        </View>
      }
      renderSectionHeader={({ section }) => (
        <Text role="heading" style={[CommonStyle.fontMedium14Grey, styles.month]}>
          {section.date}
        </Text>
      )}
      renderItem={({ item }) => <Referred person={item} />}
      ListEmptyComponent={
        <View style={styles.empty}>
          <Text style={CommonStyle.fontRegular14Grey}>You haven't referred anyone yet.</Text>
        </View>
      }
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The day and time stand in the row, while the year is left to the month heading above. A long
 * email gives way to the date: it alone may shrink and is cut off at its line limit, so the date
 * keeps its full width.
 */
function Referred({ person }: { person: ReferredUser }) {
  return (
    <View style={styles.row}>
      <Picture
        source={person.profile_image}
        placeholder={ImageAssets.dummyProfile}
        style={CommonStyle.profileImg}
      />
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14Grey}>
          {person.full_name}
        </Text>
        <View style={styles.details}>
          <Text
            numberOfLines={linesOf(1)}
            style={[CommonStyle.fontRegular12Grey7070, styles.email]}
          >
            {person.email}
          </Text>
          <View style={styles.dot} />
          <Text style={CommonStyle.fontRegular12Grey7070}>
            {written(fromLocal(person.created_date), 'DD MMM, HH:mm A')}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The month heading needs its own background because SectionList headers stick to the top by
 * default on iOS, and rows pass beneath them. The amount's styles come after the shared text style
 * in the array, so they override its margin and colour. The empty message is centred in two thirds
 * of the window height: 600 of 900.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(20) },
  earned: {
    alignItems: 'center',
    margin: moderateScale(18),
    padding: moderateScale(18),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Light_Gray,
  },
  amount: { marginBottom: 0, color: Colors.RED },
  month: {
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(8),
    backgroundColor: Colors.Common_White,
  },
  row: {
    ...inRow(12),
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(10),
  },
  texts: { flex: 1, gap: moderateScale(3) },
  details: inRow(6),
  email: { flexShrink: 1 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Colors.GREY9898 },
  empty: { height: (height * 2) / 3, alignItems: 'center', justifyContent: 'center' },
});
