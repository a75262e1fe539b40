/*
 * Sets out headings, texts, buttons, pictures and status displays with fixed values, so that their
 * variants can be compared. Nothing here has state, and the handlers passed from here do nothing
 * when pressed. What can still change, such as the long text, is left to the components
 * themselves. The rows wrap, so narrow screens move items to the next line instead of squeezing
 * them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AnalogClockCom } from '@/components/form/AnalogClockCom';
import { SectionTitle } from '@/components/page/SectionTitle';
import { TitleWithViewMoreOption } from '@/components/page/TitleWithViewMoreOption';
import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Poster } from '@/components/picture/Poster';
import { ButtonComp } from '@/components/press/ButtonComp';
import { SmallButton } from '@/components/press/SmallButton';
import { UnsentActions } from '@/components/press/UnsentActions';
import { EmptyState } from '@/components/status/EmptyState';
import { Shimmer } from '@/components/status/Shimmer';
import { Fact } from '@/components/text/Fact';
import { ShowMoreLessText } from '@/components/text/ShowMoreLessText';
import { CommonStyle } from '@/components/theme/CommonStyle';

import { Section } from './Section';

/**
 * Must stay longer than the `maxLength` of 100 given to ShowMoreLessText, or there would be
 * nothing to shorten.
 */
const STORY =
  'The choir meets every Thursday at seven. Everyone who likes to sing is welcome, whether or not they read music. ' +
  'We learn new songs by ear, and there is tea afterwards.';

/**
 * The picture row puts different sources next to each other: null, the name 'missing.png' and a
 * bundled picture, with a shimmer at the end. The two clocks cover an afternoon time and midnight:
 * on a twelve-hour face, hour 15 with minute 30 reads as half past three, and hour 0 with minute 0
 * has both hands at the top. Small buttons carry a `label` besides the title, because 'Invite'
 * alone does not say who is invited.
 */
export function Texts() {
  return (
    <Section title="Texts, buttons and pictures">
      <TitleWithViewMoreOption title="Top Stories" />
      <ShowMoreLessText text={STORY} maxLength={100} />
      <SectionTitle title="Upcoming Events" text="What friends give" onMore={() => undefined} />
      <Fact icon={ImageAssets.location} textStyle={CommonStyle.fontRegular14}>
        Mill Street, Larkmere
      </Fact>
      <Poster source={Pictures.on_boarding1} style={styles.poster}>
        <Text style={CommonStyle.fontMedium16White}>A morning on the hill</Text>
      </Poster>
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
        <Shimmer width={80} height={60} customStyles={styles.picture} />
      </View>
      <View style={styles.row}>
        <AnalogClockCom hour={15} minute={30} />
        <AnalogClockCom hour={0} minute={0} />
      </View>
      <EmptyState picture={ImageAssets.box} text="No Data Found" />
    </Section>
  );
}

/**
 * `picture` repeats the 80 by 60 that the shimmer also receives as props, so a change of size has
 * to be made in both places to keep the row even. `poster` sets a height but no width, which
 * leaves the width to the layout around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  picture: { width: 80, height: 60, borderRadius: 8 },
  poster: { height: 180, borderRadius: 8 },
});
