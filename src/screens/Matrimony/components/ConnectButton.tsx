import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { SmallButton } from '@/components/press/SmallButton';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatchEntry } from '@/core/records/matrimony';

import { connectionOf, useOwnId } from '../matches';

interface ConnectButtonProps {
  match: MatchEntry;
  onConnect: () => void;
}

const signs = {
  connected: { title: 'Connected', picture: ImageAssets.MatriAcceptedTick, color: Colors.GREEN },
  pending: { title: 'Pending', picture: ImageAssets.MatrimonyPending, color: Colors.RED },
};

/** Asks for a connection, or says how one stands. */
export function ConnectButton({ match, onConnect }: ConnectButtonProps) {
  const connection = connectionOf(match, useOwnId());
  if (!connection) return null;
  if (connection === 'none') {
    const label = `Connect with ${match.first_name}`;
    const picture = ImageAssets.MatriConnections;
    return <SmallButton title="Connect" label={label} picture={picture} onPress={onConnect} />;
  }
  const { title, picture, color } = signs[connection === 'connected' ? 'connected' : 'pending'];
  return (
    <View style={styles.sign}>
      <Icon source={picture} size={12} color={color} />
      <Text style={[CommonStyle.fontMedium13, { color }]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    ...inRow(6),
    minHeight: moderateScale(34),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
});
