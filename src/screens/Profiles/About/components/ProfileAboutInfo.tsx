import { StyleSheet, Text, View } from 'react-native';

import { Glyph } from '@/components/picture/Glyph';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { AboutRow, Audience } from '../sections';
import { Badge, BADGE } from './Badge';

interface ProfileAboutInfoProps {
  row: AboutRow;
  /** True for an entry of a list, such as a job. Its title is bold instead of its text. */
  isEntry?: boolean;
  /** Draws a thin line above the row. */
  divided?: boolean;
  onEdit?: () => void;
  onAudience?: (audience: Audience) => void;
}

/** A detail of a profile. In their own profiles, members can change the detail and its audience. */
export function ProfileAboutInfo(props: ProfileAboutInfoProps) {
  const { row, isEntry = false, divided = false, onEdit, onAudience } = props;
  const { icon, title, text, audience } = row;
  const subject = title.replace(/\s+/g, ' ');
  return (
    <>
      {divided && <View style={styles.line} />}
      <View style={styles.row}>
        <Badge icon={icon} />
        <View style={styles.texts}>
          <Text style={isEntry ? CommonStyle.fontRegular14Grey : CommonStyle.fontRegular13Grey7070}>
            {title}
          </Text>
          <Text style={isEntry ? CommonStyle.fontRegular12Grey7070 : CommonStyle.fontRegular14Grey}>
            {text}
          </Text>
          {audience && onAudience && (
            <AudienceChip
              {...audience}
              label={`${audience.text}: who can see ${subject}`}
              onPress={() => onAudience(audience)}
            />
          )}
        </View>
        {onEdit && (
          <PressArea label={`Edit ${subject}`} onPress={onEdit} style={styles.edit}>
            <Icon source={ImageAssets.editEvent} size={18} color={Colors.GREY8080} />
          </PressArea>
        )}
      </View>
    </>
  );
}

/** The icons by the code of the audience. */
const signs = { 1: 'people', 2: 'people', 3: 'globe', 4: 'lock' } as const;

interface AudienceChipProps extends Pick<Audience, 'code' | 'text'> {
  label: string;
  onPress: () => void;
}

function AudienceChip({ code, text, label, onPress }: AudienceChipProps) {
  const sign = signs[code as keyof typeof signs];
  return (
    <PressArea label={label} onPress={onPress} style={styles.chip}>
      {sign && <Glyph name={sign} size={moderateScale(12)} color={Colors.GREY4A4A} />}
      <Text style={CommonStyle.fontRegular12Grey}>{text}</Text>
    </PressArea>
  );
}

const GAP = moderateScale(12);

const styles = StyleSheet.create({
  // As far to the right as the texts.
  line: { height: 1, marginLeft: BADGE + GAP, backgroundColor: Colors.LineGreyColor },
  row: { flexDirection: 'row', gap: GAP },
  texts: { flex: 1, gap: 2 },
  chip: {
    alignSelf: 'flex-start',
    ...inRow(6),
    marginTop: moderateScale(6),
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(5),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Search_Bg,
  },
  // Aligned with the icon, and with the buttons beside the headings.
  edit: { alignSelf: 'flex-start', padding: 9, marginRight: -9 },
});
