import { StyleSheet, View } from 'react-native';

import { RadioRow } from '@/components/form/RadioRow';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { type Audience, audiences, type AudienceTexts } from '../audiences';

interface AudienceSheetProps {
  texts: AudienceTexts;
  chosen?: Audience;
  /** The member's default, if it is known. */
  usual?: Audience;
  onChoose: (audience: Audience) => void;
  onClose: () => void;
}

/** Asks who may see a post. The sheet stays open after a choice, so that the member can check it. */
export const AudienceSheet = ({ texts, chosen, usual, onChoose, onClose }: AudienceSheetProps) => (
  <BottomSheet title="Choose Audience" onClose={onClose}>
    <View role="radiogroup" aria-label="Choose Audience" style={styles.rows}>
      {audiences.map((audience) => {
        const [label, description] = texts[audience];
        return (
          <RadioRow
            key={audience}
            title={audience === usual ? `${label} (Default) ` : label}
            description={description}
            chosen={audience === chosen}
            onPress={() => onChoose(audience)}
          />
        );
      })}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: moderateScale(20) } });
