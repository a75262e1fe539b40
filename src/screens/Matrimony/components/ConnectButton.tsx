/*
 * Shows how the member stands to one match, as a button or as a small sign. `useConnection`
 * supplies the state: `none` gives the button, the other states pick a sign from a table, and no
 * state at all draws nothing. A press is only reported through `onConnect`; the request itself is
 * left to the caller.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { SmallButton } from '@/components/press/SmallButton';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatchEntry } from '@/core/records/matrimony';

import type { Connection } from '../matches';
import { useConnection } from '../useConnection';

interface ConnectButtonProps {
  match: MatchEntry;
  onConnect: () => void;
  style?: StyleProp<ViewStyle>;
}

interface SignProps {
  title: string;
  picture: PictureSource;
  color: string;
}

/**
 * Shared by both directions of an open request, so this button doesn't tell who asked.
 */
const pending: SignProps = {
  title: 'Pending',
  picture: ImageAssets.MatrimonyPending,
  color: Colors.RED,
};
/**
 * Leaving out `none` makes the compiler demand a sign for each other state, so a state added to
 * `Connection` can't be forgotten here.
 */
const signs: Record<Exclude<Connection, 'none'>, SignProps> = {
  asked: pending,
  asksYou: pending,
  connected: {
    title: 'Connected',
    picture: ImageAssets.MatriAcceptedTick,
    color: Colors.GREEN_TEXT,
  },
};

/** A button that asks for a connection. If there is a connection or a request, its state is shown instead. */
export function ConnectButton({ match, onConnect, style }: ConnectButtonProps) {
  const connection = useConnection(match);
  // Comes after the hook, because React needs the same hooks to run at each render. The wrapping
  // view is left out as well, so its padding takes up no space.
  if (!connection) return null;
  return (
    <View style={style}>
      {connection === 'none' ? (
        <SmallButton
          title="Connect"
          label={`Connect with ${match.first_name}`}
          picture={ImageAssets.MatriConnections}
          onPress={onConnect}
        />
      ) : (
        <Sign {...signs[connection]} />
      )}
    </View>
  );
}

/**
 * The colour tints both the icon and the title, so a state is described completely by its entry in
 * `signs`.
 */
const Sign = ({ title, picture, color }: SignProps) => (
  <View style={styles.sign}>
    <Icon source={picture} size={12} color={color} />
    <Text style={[CommonStyle.fontMedium13, { color }]}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  sign: {
    ...inRow(6),
    flexWrap: 'wrap',
    rowGap: 0,
    alignContent: 'center',
    minHeight: moderateScale(34),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(6),
    paddingVertical: moderateScale(3),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
});
