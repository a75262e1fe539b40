/*
 * Turns a small part of the screen into a picture that can be shared or saved. The hook's ref
 * marks that part, and both buttons act on it.
 */
import { Text, View } from 'react-native';

import { MapPicture } from '@/components/media/MapPicture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { useSnapshot } from '@/core/hooks/useSnapshot';

import { Section } from './Section';

const point = { latitude: 50.1, longitude: 8.7 };
const texts = { title: 'A walk', message: 'Where we met', subject: 'A walk' };

export function Snapshot() {
  // `area` must sit on the view to be captured; the buttons are outside it and stay out of the
  // picture. `collapsable={false}` on that view stops Android from flattening it away, which would
  // leave the ref without a native view.
  const { area, share, save } = useSnapshot();
  return (
    <Section title="Part of the screen as a picture">
      <View ref={area} collapsable={false} style={{ padding: 10, backgroundColor: '#fff' }}>
        <Text style={CommonStyle.pageHeadingBlack}>Where we met</Text>
        <MapPicture point={point} width={200} height={200} />
      </View>
      <ButtonComp title="Share picture" onPress={() => void share(texts)} />
      <ButtonComp title="Save picture" onPress={() => void save('Walk.jpg')} />
    </Section>
  );
}
