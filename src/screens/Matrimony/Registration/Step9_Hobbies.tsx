/*
 * Lets the member pick hobbies from loaded groups and sends them as the last step of the
 * registration. Each press produces a new list for its group, which is stored in the shared
 * answers and comes back as `chosen`. Continue and Skip both go through `send`, which finishes the
 * registration on success. If skipping fails, the member is asked whether to leave anyway.
 */
import { StyleSheet, Text, View } from 'react-native';

import { OptionSelectWithTick } from '@/components/form/OptionSelectWithTick';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useStored } from '@/core/hooks/useStored';
import { useSubmit } from '@/core/hooks/useSubmit';
import type { HobbyOption, HobbyOptions } from '@/core/records/matrimony';
import { isSame } from '@/core/records/shape';

import { getMatrimonyHobbies } from '../data';
import { handleCheckboxPress } from '../MatrimonyLabels';
import { hobbiesForm, registration } from './answers';
import { ProfileStep } from './ProfileStep';
import { useExit } from './useExit';

const EXIT = `Sharing your hobbies helps others understand you better. Are you sure you want to go back without adding your hobbies?
Adding them could lead to more meaningful connections. Take a moment to enrich your profile.`;

/**
 * The type demands a title for each group of `HobbyOptions`, so a group added there can't be
 * forgotten here. The order of the keys is the order on the page.
 */
const titles: Record<keyof HobbyOptions, string> = {
  Creative: 'Creative',
  Fun: 'Fun',
  Fitness: 'Fitness',
  Other: 'Other interests',
};
/**
 * The cast is needed because `Object.keys` is typed as returning plain strings.
 */
const groups = Object.keys(titles) as (keyof HobbyOptions)[];

/**
 * Has the same two fields as `hobbiesForm`, but with no interests and '2' where that form says
 * '1'.
 */
const skipped = { interest: '', is_available_hobby_details: '2' };

export function Step9_Hobbies() {
  const [{ hobbies }, fill] = registration.useAnswers();
  const { value, failed, reload } = useStored(getMatrimonyHobbies);
  const { busy, submit } = useSubmit();
  const exit = useExit(EXIT);

  // Resolves with true only on success. Skip depends on this: `exit.ask()` runs after a false
  // result, and never after `exit.finish()`.
  async function send(fields: FormFields) {
    const { kind } = await submit({ path: ApiList.ADD_MATRI_USER_HOBBIES, fields, retry: true });
    if (kind === 'done') exit.finish();
    return kind === 'done';
  }

  function goOn() {
    // One hobby in any group is enough. `hobbiesForm` joins the groups, so id 3 in Creative and id
    // 8 in Fitness are sent as [{"interest_id":3},{"interest_id":8}].
    if (groups.some((group) => hobbies[group].length > 0)) return send(hobbiesForm({ hobbies }));
    showToast('Please select hobbies to Continue.');
  }

  return (
    <>
      <ProfileStep
        name="Step9_Hobbies"
        header={{ hideArrow: true }}
        heading="Now let's add hobbies & interests"
        text="This helps to find better matches."
        busy={busy}
        onSkip={async () => (await send(skipped)) || exit.ask()}
        onDone={goOn}
      >
        <Loaded
          dark
          value={value}
          failed={failed}
          onRetry={reload}
          failedText="The hobbies could not be loaded."
        >
          {(options) =>
            groups.map((group) => (
              <HobbyGroup
                key={group}
                title={titles[group]}
                options={options[group]}
                chosen={hobbies[group]}
                onChange={(chosen) => fill({ hobbies: { ...hobbies, [group]: chosen } })}
              />
            ))
          }
        </Loaded>
      </ProfileStep>
      {exit.question}
    </>
  );
}

/**
 * `chosen` holds whole options, not ids; they are reduced to ids only when the form is sent.
 * `onChange` receives the full new list of this group, and the page leaves the other groups as
 * they are.
 */
interface HobbyGroupProps {
  title: string;
  options: HobbyOption[];
  chosen: HobbyOption[];
  onChange: (chosen: HobbyOption[]) => void;
}

/**
 * Options are matched by id, not by object identity, so earlier choices stay ticked even if the
 * list was loaded anew. `handleCheckboxPress` hands back a function from the old list to the new
 * one, which is applied to `chosen` here.
 */
function HobbyGroup({ title, options, chosen, onChange }: HobbyGroupProps) {
  // A group without options would otherwise show a title with nothing under it.
  if (options.length === 0) return null;
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <Text role="heading" style={CommonStyle.fontMedium15White}>
        {title}
      </Text>
      <View style={styles.hobbies}>
        {options.map((hobby) => (
          <OptionSelectWithTick
            key={hobby.id}
            several
            optionName={hobby.title}
            optionImg={hobby.icon}
            isSelected={chosen.some(({ id }) => isSame(id, hobby.id))}
            onPress={() => handleCheckboxPress(hobby, chosen, (next) => onChange(next(chosen)))}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: moderateScale(10) },
  hobbies: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
});
