import { StyleSheet } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';

interface TurnArrowProps {
  to: 'Previous' | 'Next';
  what: 'month' | 'verse';
  size: number;
  /** Missing if there is no other month or verse on this side. */
  onPress?: () => void;
}

/** An arrow to the previous or the next month or verse. */
export const TurnArrow = ({ to, what, size, onPress }: TurnArrowProps) => (
  <PressArea
    label={`${to} ${what}`}
    disabled={!onPress}
    onPress={onPress}
    style={!onPress && styles.off}
  >
    <Icon source={to === 'Next' ? ImageAssets.nextRedBg : ImageAssets.previousRedBg} size={size} />
  </PressArea>
);

const styles = StyleSheet.create({ off: { opacity: 0.3 } });
