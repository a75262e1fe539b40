/*
 * Draws one pressable row of an options sheet: a picture in a round patch, a title beside it and a
 * description below the title if there is one. The caller names the picture by a key into a fixed
 * table and supplies the texts and the press handler. The row holds no state, so what it shows
 * follows from its props alone.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { ImageAssets, Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';

/**
 * The keys double as the allowed values of `type`, so an entry added here is at once accepted by
 * the props, and a key that is missing here fails to compile.
 */
const icons = {
  savepost: Pictures.save_post,
  unsavepost: Pictures.unsave,
  hidepost: Pictures.hide_post,
  reportpost: Pictures.report_post,
  editpost: Pictures.edit,
  deletepost: Pictures.delete,
  copylink: Pictures.copy_link,
  sharepost: Pictures.share,
  newcollection: Pictures.add,
  friends: ImageAssets.MatriConnections,
  otherapps: ImageAssets.shareNews,
};

interface BottomPostDialogProps {
  type: keyof typeof icons;
  title: string;
  description?: string;
  onPress: () => void;
}

/** One thing to do, in a sheet that offers several. */
export function BottomPostDialog({ type, title, description, onPress }: BottomPostDialogProps) {
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <View style={styles.circle}>
        <Image
          source={icons[type]}
          resizeMode="contain"
          tintColor={Colors.BottomGreyColor}
          style={styles.icon}
        />
      </View>
      <View style={styles.texts}>
        <Text style={CommonStyle.fontRegular14Grey}>{title}</Text>
        {description !== undefined && <Text style={styles.description}>{description}</Text>}
      </View>
    </PressArea>
  );
}

/**
 * The round patch has a radius of 18, half of its 36, and the 20 wide icon leaves 8 free on either
 * side.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingHorizontal: '7.5%',
    paddingVertical: moderateScale(10),
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.LineGreyColor,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  description: {
    ...CommonStyle.fontRegular13,
    fontFamily: 'RobotoLight',
    color: Colors.PhotoBorderColor,
  },
});
