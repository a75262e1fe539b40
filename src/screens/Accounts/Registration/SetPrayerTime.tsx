/*
 * Lets a member pick a time of day and the weekdays to pray on, then sends both and logs in with
 * the token from the reply. The time and the chosen days are kept in the registration's shared
 * answers and not in this screen, whose own state holds just whether the picker is open and
 * whether the login is under way. A tap on the clocks opens the picker, and a tap on a day or on
 * the repeat text changes the answers directly. Nothing reaches the server before Save.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AnalogClockCom } from '@/components/form/AnalogClockCom';
import { DateTimePicker } from '@/components/form/DateTimePicker';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { twoDigits } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';

import { SetDataLogin } from '../signIn';
import { DigitalTime } from './components/DigitalTime';
import { registration } from './steps';

/** The days by the server's field names, one of which is misspelt. */
const DAYS = {
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thrusday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
  sunday: 'Sunday',
};
/**
 * The server's field names serve as the type, so a chosen day can be used as a request field and
 * as a key for its English name without any mapping.
 */
type Day = keyof typeof DAYS;
/**
 * Object.keys keeps the order in which string keys were written, so the week is drawn from Monday
 * to Sunday.
 */
const days = Object.keys(DAYS) as Day[];

/** The last step: when to pray. Saving it completes the registration and signs the member in. */
export function SetPrayerTime() {
  const [{ prayer }, fill] = registration.useAnswers();
  // Renamed to chosen because days already means the full week in this file.
  const { hour, minute, days: chosen } = prayer;
  // The prayer answer is replaced as a whole, so the old parts are spread in first. Without that,
  // a new time would drop the chosen days.
  const change = (part: Partial<typeof prayer>) => fill({ prayer: { ...prayer, ...part } });
  const [picking, setPicking] = useState(false);
  const [entering, setEntering] = useState(false);
  const { busy, submit } = useSubmit();

  // Takes the hour and minute in the device's local time and ignores the date part of what was
  // picked.
  const pick = (time: Date) => {
    setPicking(false);
    change({ hour: time.getHours(), minute: time.getMinutes() });
  };
  // With monday and friday chosen, a tap on monday leaves friday, and another tap gives friday,
  // monday. The list is thus in order of tapping, which does no harm, as drawing and saving both
  // go through the full week and just ask whether a day is included.
  const turn = (day: Day) =>
    change({
      days: chosen.includes(day) ? chosen.filter((other) => other !== day) : [...chosen, day],
    });

  async function save() {
    // Sends a field for every weekday, 1 or 0, so days that were turned off are stated too. With
    // just monday chosen, monday is 1 and the other six are 0.
    const outcome = await submit({
      path: ApiList.SET_PRAYER_TIME,
      fields: {
        prayer_time: `${hour}:${minute}`,
        ...Object.fromEntries(days.map((day) => [day, chosen.includes(day) ? 1 : 0])),
      },
      token: 'temporary',
      brings: 'access_token',
    });
    // After a failure the answers stay as they are, and Save can be pressed again.
    if (outcome.kind !== 'done') return;
    // The request is over by now, so busy alone would no longer cover the login that follows. This
    // flag keeps the page busy during it and isn't reset here.
    setEntering(true);
    await SetDataLogin(String(outcome.reply.access_token));
  }

  // A day button shows one letter, which is T for both Tuesday and Thursday, so the label carries
  // the full name. "Repeat All Days" chooses the whole week and never clears it.
  return (
    <DarkPage
      heading="Set Prayer Time"
      text="You can now set prayer Time and Day according to you and save it."
      busy={busy || entering}
    >
      <Panel>
        <Title icon={Pictures.clock_white} text="Time" />
        <PressArea
          label={`Change the time, now ${hour}:${twoDigits(minute)}`}
          onPress={() => setPicking(true)}
          style={styles.time}
        >
          <DigitalTime hour={hour} minute={minute} />
          <AnalogClockCom hour={hour} minute={minute} />
        </PressArea>
      </Panel>
      <Panel>
        <Title icon={ImageAssets.calender} text="Repeat" />
        <View style={CommonStyle.rowSpaceBtw}>
          {days.map((day) => (
            <PressArea
              key={day}
              role="checkbox"
              label={DAYS[day]}
              aria-checked={chosen.includes(day)}
              onPress={() => turn(day)}
              style={[styles.day, chosen.includes(day) && styles.chosen]}
            >
              <Text style={CommonStyle.fontMedium14White}>{DAYS[day][0]}</Text>
            </PressArea>
          ))}
        </View>
        <PressArea onPress={() => change({ days })} style={styles.all}>
          <Text style={CommonStyle.fontRegular14White}>Repeat All Days</Text>
        </PressArea>
      </Panel>
      <WhiteButton title="Save" onPress={save} />
      <DateTimePicker
        mode="time"
        value={new Date()}
        visible={picking}
        onPick={pick}
        onCancel={() => setPicking(false)}
      />
    </DarkPage>
  );
}

function Title({ icon, text }: { icon: PictureSource; text: string }) {
  return (
    <View style={styles.title}>
      <Icon source={icon} size={18} color={Colors.Common_White} />
      <Text role="heading" style={CommonStyle.fontMedium15White}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Half of this is the corner radius, which makes each day button a circle.
 */
const DAY = moderateScale(36);

const styles = StyleSheet.create({
  title: inRow(10),
  time: { alignItems: 'center', gap: moderateScale(18) },
  day: {
    width: DAY,
    height: DAY,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DAY / 2,
    backgroundColor: Colors.White_Opacity_10,
  },
  chosen: { backgroundColor: Colors.Background_Red },
  all: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
});
