/*
 * Lets the member choose one of four audiences for a part of the profile and saves the choice. The
 * choice stays in local state until Done is pressed; `saveAudience` then picks the request by the
 * name of the field. Closing the sheet in another way drops the choice.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RadioRow } from '@/components/form/RadioRow';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import type { Answer } from '@/core/connection/request';
import { saveOwnProfile } from '@/core/data/ownProfile';
import { savePrivacy } from '@/core/data/privacy';
import { useTask } from '@/core/hooks/useTask';
import { GetVisibiltyStatus } from '@/core/text/AppUtils';

import type { Audience } from '../sections';

interface VisibilityModalProps {
  audience: Audience;
  /**
   * Called when the sheet is dismissed and also after a save that got an answer, so it doesn't
   * tell whether anything has changed.
   */
  onClose: () => void;
}

/** A sheet that asks who may see a part of the member's own profile. */
export function VisibilityModal({ audience, onClose }: VisibilityModalProps) {
  const { title } = audience;
  // Read only when the sheet is mounted. A code of 0, for a setting not yet chosen, marks none of
  // the choices 1 to 4 and hides Done until one is pressed.
  const [code, choose] = useState(audience.code);
  const { busy, run } = useTask();

  async function save() {
    const answer = await run(() => saveAudience(audience, code));
    // Without an answer, the sheet stays open for another try.
    if (answer && answer.kind !== 'noAnswer') onClose();
  }

  return (
    <>
      <BottomSheet label={title} onClose={onClose}>
        <View style={styles.head}>
          <Text role="heading" style={[styles.red, styles.title]}>
            {title}
          </Text>
          {code > 0 && (
            <PressArea onPress={save}>
              <Text style={styles.red}>Done</Text>
            </PressArea>
          )}
        </View>
        <View role="radiogroup" aria-label={title} style={styles.choices}>
          {[1, 2, 3, 4].map((choice) => (
            <RadioRow
              key={choice}
              markLast
              title={GetVisibiltyStatus(choice)}
              chosen={choice === code}
              onPress={() => choose(choice)}
            />
          ))}
        </View>
      </BottomSheet>
      {busy && <ProgressBar />}
    </>
  );
}

/** Some audiences are privacy settings, the others belong to the profile. */
function saveAudience({ field, id }: Audience, code: number): Promise<Answer> {
  // The three names listed here go to `savePrivacy` without an id, since they apply to the whole
  // profile.
  switch (field) {
    case 'email_visible':
    case 'birthday_visible':
    case 'relationship_visible':
      return savePrivacy(field, code);
    // The name of the setting becomes the key of the field. Public for the job with id 1 is sent
    // as `work_visible: 3` and `id: 1`; the languages have no entry id, so theirs is undefined.
    default:
      return saveOwnProfile({
        path: ApiList.UPDATE_PRIVACY_MULTIPLE,
        fields: { [field]: code, id },
      });
  }
}

/**
 * The minimum height keeps the head from shrinking while Done is hidden, and the title's `flex`
 * pushes Done to the far end.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 44,
    ...inRow(12),
    paddingHorizontal: moderateScale(20),
  },
  red: { ...CommonStyle.fontMedium16, color: Colors.Common_Red },
  title: { flex: 1 },
  choices: { paddingHorizontal: moderateScale(20) },
});
