/*
 * Lists sample sections on one scrolling page and narrows them by name as the member types in the
 * header. The search text is the page's only state, and the sections are filtered again on each
 * render. The samples take no props, so each one has to bring its own data.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { contains } from '@/core/text/AppUtils';

import { Choices } from './components/Choices';
import { DarkForms } from './components/DarkForms';
import { Headers } from './components/Headers';
import { LightForms } from './components/LightForms';
import { Lists } from './components/Lists';
import { Maps } from './components/Maps';
import { Media } from './components/Media';
import { Overlays } from './components/Overlays';
import { People } from './components/People';
import { Posts } from './components/Posts';
import { Texts } from './components/Texts';

/** A page with samples of all widgets. It only exists in development and on the local server. */
export function KitPage() {
  const [search, setSearch] = useState('');
  // A name is the text that is searched, the React key and the region's label, so it must be
  // unique. A section that is filtered out is unmounted and loses its state; it starts afresh when
  // it matches again.
  const sections = [
    { name: 'Over the screen', content: <Overlays /> },
    { name: 'Choices', content: <Choices /> },
    { name: 'Media', content: <Media /> },
    { name: 'Light forms', content: <LightForms /> },
    { name: 'Dark forms', content: <DarkForms /> },
    { name: 'Texts, buttons and pictures', content: <Texts /> },
    { name: 'Lists and pages', content: <Lists /> },
    { name: 'People', content: <People /> },
    { name: 'Posts', content: <Posts /> },
    { name: 'Maps', content: <Maps /> },
    { name: 'Headers', content: <Headers /> },
  ].filter(({ name }) => contains(name, search));

  // ScrollView mounts all matching sections at once, even those out of sight. With "handled", a
  // button in a sample reacts to the first tap while the keyboard is still open from searching.
  return (
    <Page header={<SearchHeader title="Widget kit" text={search} onType={setSearch} />}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sections}>
        {sections.map(({ name, content }) => (
          <View key={name} role="region" aria-label={name}>
            {content}
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  sections: { gap: moderateScale(24), paddingVertical: moderateScale(20) },
});
