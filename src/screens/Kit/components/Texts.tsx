import { StyleSheet, View } from 'react-native';

import { AnalogClockCom } from '@/components/form/AnalogClockCom';
import { SectionTitle } from '@/components/page/SectionTitle';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { SmallButton } from '@/components/press/SmallButton';
import { UnsentActions } from '@/components/press/UnsentActions';
import { EmptyState } from '@/components/status/EmptyState';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';

import { Section } from './Section';

const STORY =
  'The choir meets every Thursday at seven. Everyone who likes to sing is welcome, whether or not they read music. ' +
  'We learn new songs by ear, and there is tea afterwards.';

export function Texts() {
  return (
    <Section title="Texts, buttons and pictures">
      <TitleWithViewMoreOption title="Top Stories" />
      <ShowMoreLessText text={STORY} maxLength={100} />
      <SectionTitle title="Upcoming Events" text="What friends give" onMore={() => undefined} />
      <ButtonComp title="Continue" />
      <View style={styles.row}>
        <SmallButton
          title="Invite"
          label="Invite Ruth"
          picture={Pictures.add}
          onPress={() => undefined}
        />
        <SmallButton grey title="Sent" label="Sent to Joel" onPress={() => undefined} />
        <UnsentActions onSendAgain={() => undefined} onDelete={() => undefined} />
      </View>
      <View style={styles.row}>
        <Avatar source={null} />
        <Avatar source="missing.png" />
        <Picture source={Pictures.on_boarding2} style={styles.picture} />
        <Picture source="missing.png" style={styles.picture} />
      </View>
      <View style={styles.row}>
        <AnalogClockCom hour={15} minute={30} />
        <AnalogClockCom hour={0} minute={0} />
      </View>
      <EmptyState picture={ImageAssets.box} text="No Data Found" />
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  picture: { width: 80, height: 60, borderRadius: 8 },
});
