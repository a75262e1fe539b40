import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { TurnArrow } from './TurnArrow';

interface ReadingBarProps {
  isReading: boolean;
  /** Called to start or stop the reading. */
  onPress: () => void;
  /** Missing if there is no previous or next verse. */
  onPrevious?: () => void;
  onNext?: () => void;
}

/** The buttons that start and stop a reading, and open the previous and the next verse. */
export const ReadingBar = ({ isReading, onPress, onPrevious, onNext }: ReadingBarProps) => (
  <View role="toolbar" style={styles.bar}>
    <TurnArrow to="Previous" what="verse" size={40} onPress={onPrevious} />
    <PressArea label={isReading ? 'Stop reading' : 'Start reading'} onPress={onPress}>
      <Icon
        source={isReading ? Pictures.pause : Pictures.play}
        size={60}
        color={Colors.Common_Red}
      />
    </PressArea>
    <TurnArrow to="Next" what="verse" size={40} onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(8),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
});
