/*
 * Lists the member's donations with their amount and status. The whole record of a pressed card
 * goes to `NgoDonationStatus`, which loads nothing itself, so what it shows is as fresh as this
 * list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { codeTable } from '@/core/records/codeTable';
import { type NgoDonation, ngoDonation } from '@/core/records/ngo';
import { list } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { pictureOf } from './data';

/**
 * Kept outside the component, so that each render passes the same object to `useLoad`. `reads`
 * describes the answer as a list of donations.
 */
const DONATIONS = {
  path: ApiList.GETNGOSPAYMENTHISTORY,
  reads: list<NgoDonation>(ngoDonation),
  quiet: true,
};

/** The member's donations. */
export function NgoMyDonations() {
  const { data, failed, refreshing, reload } = useLoad(DONATIONS, { onFocus: true });
  // The rows are keyed by their position. If a donation is added at the top, every key moves on to
  // another record, so a card must not keep state of its own.
  return (
    <Page title="My Donations">
      <PagedList
        items={data}
        failed={failed}
        refresh={reload}
        refreshing={refreshing}
        keyExtractor={(_donation, index) => String(index)}
        renderItem={({ item }) => (
          <DonationCard
            donation={item}
            onPress={() => open('NgoDonationStatus', { donation: item })}
          />
        )}
        emptyText="You haven’t donated yet."
        emptyPicture={ImageAssets.box}
      />
    </Page>
  );
}

/**
 * The codes are those of the table in `NgoDonationStatus`. Each entry holds the label and the
 * colour it is written in.
 */
const states: Record<string, [label: string, color: string] | undefined> = codeTable({
  0: [' Failed', Colors.RED],
  1: [' Paid', Colors.GREEN],
  2: ['Pending', Colors.Online_Green],
});

/**
 * What a card needs: the record it shows and what a press on it does.
 */
interface DonationCardProps {
  donation: NgoDonation;
  onPress: () => void;
}

function DonationCard({ donation, onPress }: DonationCardProps) {
  // '1' gives a green label. A code that the table lacks gives an empty label, so the card still
  // renders, just without a status.
  const [label, color] = states[donation.payment_status] ?? ['', Colors.BLACK];
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <Picture source={pictureOf(donation)} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={linesOf(1)} style={[CommonStyle.fontMedium15Grey, styles.capitals]}>
          {donation.name}
        </Text>
        <Text numberOfLines={linesOf(1)} style={[CommonStyle.fontRegular13, styles.capitals]}>
          {donation.ngo_type}
        </Text>
        <Text style={CommonStyle.fontMedium14Grey}>$ {donation.amount}</Text>
      </View>
      <Text style={[CommonStyle.fontMedium13, { color }]}>{label}</Text>
    </PressArea>
  );
}

/**
 * The picture takes 28% of the row and the label its own width; `texts` gets what is left.
 * `capitals` changes only how the words look, not the record.
 */
const styles = StyleSheet.create({
  card: {
    ...inRow(12),
    padding: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  picture: { width: '28%', height: moderateScale(70), borderRadius: moderateScale(8) },
  texts: { flex: 1, gap: moderateScale(3) },
  capitals: { textTransform: 'capitalize' },
});
