/*
 * Lets members search for languages, choose several and save them in their profiles. `OwnProfile`
 * supplies the profile, whose languages become the first choice in a draft. Searching changes only
 * the options on offer, while the draft keeps what has been chosen. Saving sends the whole draft
 * as one text, and the page closes only if that has worked.
 */
import { StyleSheet, Text } from 'react-native';

import { ChoosingPage } from '@/components/list/ChoosingPage';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { useSearch } from '@/core/hooks/useSearch';
import { useProfileSave } from '@/core/hooks/useSubmit';
import { list, type Of, record, text } from '@/core/records/shape';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { useDraft } from '@/shared/forms/useDraft';
import { OwnProfile } from '@/shared/people/OwnProfile';

const TITLE = 'Edit Language';

/** Both the profile and the server identify languages by their names, not by ids. */
const language = record({ name: { read: (given) => text.read(given) || undefined } });
/**
 * Serves as both `idOf` and `nameOf` of the page, so two options with the same name would be the
 * same choice.
 */
const nameOf = ({ name }: Of<typeof language>) => name;

/** The page on which members change the languages in their profiles. */
export const EditprofileLanguage = ({ route }: ScreenProps<'EditprofileLanguage'>) => (
  <OwnProfile title={TITLE}>
    {({ profile_emits }) => (
      <Choice
        route={route}
        present={profile_emits.language.map((entry) => ({ name: entry.language }))}
      />
    )}
  </OwnProfile>
);

interface ChoiceProps extends ScreenProps<'EditprofileLanguage'> {
  present: Of<typeof language>[];
}

/**
 * This is a component of its own because its draft needs the profile's languages as a starting
 * value, and these exist only inside `OwnProfile`.
 */
function Choice({ route, present }: ChoiceProps) {
  const { text: typed, search, type } = useSearch();
  // Without a search text, no `search` field is sent at all, rather than an empty one.
  const languages = useLoad({
    path: ApiList.LANGUAGE_LIST,
    fields: search ? { search } : {},
    reads: list(language),
  });
  const [{ chosen }, fill] = useDraft({ chosen: present });
  const { busy, save } = useProfileSave();

  async function finish() {
    // The text holds the complete new choice, not just what has changed: English and Hindi give
    // 'English,Hindi'. If nothing is chosen, it is empty.
    const fields = { language: chosen.map(nameOf).join(',') };
    const answer = await save({ path: ApiList.UPDATE_BASIC_PROFILE, fields });
    // After any other answer, the page stays open with the draft, so the member can try again.
    if (answer.kind === 'done') closeScreen(route);
  }

  // The chips cut names to ten characters, so 'Azerbaijani' reads 'Azerbaijan' there. The rows
  // show them in full, and the cut never reaches the saved text.
  return (
    <ChoosingPage
      title={TITLE}
      placeholder="Search for friends"
      text={typed}
      onType={type}
      options={languages.data}
      failed={languages.failed}
      onRetry={languages.reload}
      emptyText="No Language Found"
      idOf={nameOf}
      nameOf={nameOf}
      chosen={chosen}
      onChoose={(names) => fill({ chosen: names })}
      row={({ name }) => <Text style={CommonStyle.fontRegular14Grey}>{name}</Text>}
      chip={({ name }) => <Text style={styles.chip}>{name.slice(0, 10)}</Text>}
      done={{ label: 'Save', onPress: finish }}
      busy={busy}
    />
  );
}

const styles = StyleSheet.create({
  chip: {
    ...CommonStyle.fontRegular13White,
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(18),
    backgroundColor: Colors.Common_Red,
    overflow: 'hidden',
  },
});
