/*
 * Shows the saved partner preferences with the waiting edits laid over them, and sends those edits
 * when the page gains focus. The saved values come from useStored and the edits from the shared
 * store; withEdits joins them during rendering, so a change is visible before the server has it.
 * Pressing a row hands the joined preferences to its editor. applyEdits then adds the result to
 * the store and opens this page again, where the focus effect starts the request.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import { useTask } from '@/core/hooks/useTask';
import { noPreference } from '@/core/records/matrimony';
import { useStore } from '@/core/store/Store';

import { GetMatriPartnerPreference } from '../data';
import { Notice } from './components/Notice';
import { PreferenceRow } from './components/PreferenceRow';
import { onUpdateUserPreference, withEdits } from './edits';
import { sections } from './sections';

/** The partner preferences. Each row opens an editor, and this page then sends the changes. */
export function MatrimonyUserPreference() {
  const { value: saved, failed, reload } = useStored(GetMatriPartnerPreference);
  const { edits, busy, send } = useEdits();
  // The member can edit the preferences even if the saved ones couldn't be loaded.
  const preferences = failed ? (saved ?? noPreference) : saved;

  // Loaded gets failed={false} because a failed load still yields a value here, saved or
  // noPreference, and the first notice already offers the reload. The second notice stays hidden
  // while a request is running.
  return (
    <Page title="Preference" busy={busy}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={[CommonStyle.fontMedium18Grey, styles.centred]}>
          Recommended Partner Preferences
        </Text>
        <Text style={[CommonStyle.fontRegular14Grey, styles.centred]}>
          We have set these preferences to show you the best matches for your profile.
        </Text>
        <Text style={[CommonStyle.fontRegular13Grey, styles.centred, styles.hint]}>
          Tap on the field to edit
        </Text>
        {failed && !saved && (
          <Notice
            text="Your preferences could not be loaded."
            action="Try again"
            onPress={reload}
          />
        )}
        {!busy && Object.keys(edits).length > 0 && (
          <Notice text="Some changes are not saved yet." action="Save now" onPress={send} />
        )}
        <Loaded value={preferences} failed={false} onRetry={reload}>
          {(known) => {
            // The rows and editors both get the joined value, so an editor opened again starts
            // from the waiting change and not from the older saved one.
            const preference = withEdits(known, edits);
            return sections.map(({ title, rows }) => (
              <View key={title} style={styles.section}>
                <Text role="heading" style={CommonStyle.fontMedium16Grey}>
                  {title}
                </Text>
                {rows.map(({ title: name, picture, edit, text, openEditor }) => (
                  <PreferenceRow
                    key={name}
                    title={name}
                    value={text(preference) ?? ''}
                    picture={picture}
                    waits={!busy && edits[edit] !== undefined}
                    onPress={() => openEditor(preference)}
                  />
                ))}
              </View>
            ));
          }}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

/**
 * The changes that haven't been sent yet. They are sent each time the page is shown, and `send` tries again.
 */
function useEdits() {
  const edits = useStore((state) => state.MatrimonyReducer.editedUserPreference);
  const { busy, run } = useTask();
  const send = useCallback(() => run(onUpdateUserPreference), [run]);
  // The effect also runs again if the edits change while the page is in focus. A request that
  // isn't accepted leaves the same edits object in the store, so it causes no endless retries; the
  // next attempt comes with the next focus or with "Save now".
  useFocusEffect(
    useCallback(() => {
      if (Object.keys(edits).length > 0) void send();
    }, [edits, send]),
  );
  return { edits, busy, send };
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: moderateScale(8), padding: moderateScale(20) },
  centred: { textAlign: 'center' },
  hint: { fontStyle: 'italic' },
  section: { marginTop: moderateScale(12) },
});
