/*
 * Holds the values of a hosted event while they are edited and passes them on once the button
 * finds no faults. One form object keeps all the values, and the inputs change it through `fill`.
 * Each render checks that object against the starting values, and `useFaults` spreads the outcome
 * over the inputs. The caller supplies the place input, so the same form works with a line of text
 * or with a sheet.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceField } from '@/components/form/ChoiceField';
import { DateField } from '@/components/form/DateField';
import { FilteredField, keep } from '@/components/form/FilteredField';
import { leadsTo } from '@/components/form/leadsTo';
import { useFaults } from '@/components/form/useFaults';
import { Panel } from '@/components/page/Panel';
import { WhiteButton } from '@/components/press/WhiteButton';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useEachMinute } from '@/core/hooks/useNow';

import {
  emptyForm,
  type EventFields,
  type EventForm as Form,
  type EventPlace,
  faultsOf,
  fieldsOf,
  isTooSoon,
  LONGEST_NAME,
  plainLetters,
} from '../eventForm';
import { BannerField } from './BannerField';

export interface PlaceFieldProps {
  /**
   * Null as long as no place is chosen.
   */
  place: EventPlace | null;
  /**
   * An input may pass null to withdraw a place, as PlaceLineField does when its text is edited.
   */
  onChange: (place: EventPlace | null) => void;
}

interface EventFormProps {
  /** The values at the start. Later changes of this property have no effect. */
  first?: Form;
  PlaceField: ComponentType<PlaceFieldProps>;
  /** `title` is shown above the picture, and `hint` in its place if there is none. */
  banner: { title: string; hint: string };
  button: string;
  onSend: (fields: EventFields) => unknown;
}

/** The form for a new or an existing hosted event. */
export function EventForm({
  first = emptyForm,
  PlaceField,
  banner,
  button,
  onSend,
}: EventFormProps) {
  // `faultsOf` compares the edited form with this fixed start. Reading `first` there instead would
  // shift the basis whenever the parent passes another object.
  const [before] = useState(first);
  const [form, setForm] = useState(before);
  // Merges into the latest state, not into the `form` of this render. If the name and the place
  // change before the next render, both changes are kept.
  const fill = (news: Partial<Form>) => setForm((now) => ({ ...now, ...news }));
  // The chosen time may pass while the form is filled in.
  useEachMinute(() => isTooSoon(form));
  const faults = useFaults(faultsOf(form, before));

  // The button calls `onSend` only if `faults.found()` returns something falsy. The date and the
  // time each have a fault of their own, and `moment` around them carries one for the two
  // together.
  return (
    <Panel wide>
      <FilteredField
        {...faults.of('event_name')}
        placeholder="Event Name"
        value={form.event_name}
        onChangeText={(event_name) => fill({ event_name })}
        filter={plainLetters}
        maxLength={LONGEST_NAME}
        autoCapitalize="words"
        {...leadsTo(() => faults.goTo('description'))}
      />
      <FilteredField
        {...faults.of('description')}
        placeholder="Description"
        value={form.description}
        onChangeText={(description) => fill({ description })}
        filter={keep.all}
        autoCapitalize="sentences"
        multiline
      />
      <ChoiceField dark {...faults.of('place')}>
        <PlaceField place={form.place} onChange={(place) => fill({ place })} />
      </ChoiceField>
      <ChoiceField dark {...faults.of('moment')}>
        <View style={styles.moment}>
          <ChoiceField dark {...faults.of('event_date')}>
            <DateField
              dark
              title="Date"
              placeholder="Date"
              value={form.event_date}
              earliest={new Date()}
              onChange={(event_date) => fill({ event_date })}
            />
          </ChoiceField>
          <ChoiceField dark {...faults.of('event_time')}>
            <DateField
              dark
              mode="time"
              title="Time"
              placeholder="Time"
              value={form.event_time}
              onChange={(event_time) => fill({ event_time })}
            />
          </ChoiceField>
        </View>
      </ChoiceField>
      <ChoiceField dark {...faults.of('image')}>
        <BannerField {...banner} image={form.image} onChange={(image) => fill({ image })} />
      </ChoiceField>
      <WhiteButton title={button} onPress={() => faults.found() || onSend(fieldsOf(form))} />
    </Panel>
  );
}

const styles = StyleSheet.create({ moment: { gap: moderateScale(16) } });
