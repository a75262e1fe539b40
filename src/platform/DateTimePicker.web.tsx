/*
 * Shows a modal dialog with a select for each part of a date or a time. The chosen date is held as
 * state in the dialog: each select makes a changed copy of it, and the days, months and years on
 * offer follow from that copy and the limits. The caller gets the date only when the form is
 * submitted.
 */
import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';

import { onBack } from './back';
import { type DateTimePickerProps, EARLIEST, startingDate } from './datePicking';

/** Asks for a day or a time of day, above everything else. */
export function DateTimePicker(props: DateTimePickerProps) {
  // The dialog is mounted only while it is visible, so each opening starts from the current props
  // and not from an abandoned choice.
  return props.visible ? <Dialog {...props} /> : null;
}

function Dialog(props: DateTimePickerProps) {
  const { mode, minimumDate: earliest = EARLIEST, maximumDate, onPick, onCancel } = props;
  const dialog = useRef<HTMLDialogElement>(null);
  const [date, setDate] = useState(startingDate(props));
  // The back handler is registered once, when the dialog opens. Through this effect event it still
  // calls the `onCancel` of the latest render.
  const cancel = useEffectEvent(() => onCancel());
  useEffect(() => {
    // `showModal` puts the dialog in the browser's top layer, above any z-index, and makes the
    // page behind it inert. The `open` attribute alone would do neither.
    dialog.current?.showModal();
    return onBack(() => {
      cancel();
      return true;
    });
  }, []);

  const choose = (year: number, month: number, day: number) => {
    // A copy, because the setters of `Date` change the object in place. React would see the same
    // object in the state and could skip the render.
    const chosen = new Date(date);
    // The day is cut to the length of the new month. From 31 January to February 2023, the day
    // becomes min(31, 28) = 28; without this the date would roll over to 3 March.
    chosen.setFullYear(year, month, Math.min(day, daysIn(year, month)));
    setDate(startingDate({ ...props, value: chosen }));
  };
  const chooseTime = (hour: number, minute: number) => {
    const chosen = new Date(date);
    // Seconds and milliseconds are set to zero, so a time chosen here falls on a full minute. The
    // day stays as it was.
    chosen.setHours(hour, minute, 0, 0);
    setDate(chosen);
  };

  // Months count from 0 here and in all the code below, as in `Date`. Only `monthName` turns them
  // into text.
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  const [hour, minute] = [date.getHours(), date.getMinutes()];
  // Without a maximum, the years end with 31 December twenty years ahead, since month 11 is
  // December.
  const latest = maximumDate ?? new Date(new Date().getFullYear() + 20, 11, 31);
  /** The first or last of the months and days that this year and month have within a limit. */
  const edge = (limit: Date, otherwise: [month: number, day: number]) => {
    // With 15 March 2020 as the earliest date, a date in March 2020 gets [2, 15], one in April
    // 2020 gets [2, 1], and one in 2021 gets [0, 1]. The day is limited only if both the year and
    // the month match.
    const inYear = year === limit.getFullYear();
    const inMonth = inYear && month === limit.getMonth();
    return [inYear ? limit.getMonth() : otherwise[0], inMonth ? limit.getDate() : otherwise[1]];
  };
  const [firstMonth, firstDay] = edge(earliest, [0, 1]);
  const [lastMonth, lastDay] = edge(latest, [11, daysIn(year, month)]);

  return (
    <dialog
      ref={dialog}
      aria-label={mode === 'date' ? 'Choose a date' : 'Choose a time'}
      style={styles.card}
      // The Escape key has reached the back handler already.
      onCancel={(event) => event.preventDefault()}
      // What lies around the form counts as the dialog itself.
      onClick={(event) => event.target === dialog.current && onCancel()}
    >
      <form
        style={styles.form}
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load the page again.
          event.preventDefault();
          onPick(date);
        }}
      >
        <div style={styles.fields}>
          {mode === 'date' ? (
            <>
              <Field
                label="Day"
                value={day}
                options={range(firstDay, lastDay)}
                onChange={(chosen) => choose(year, month, chosen)}
              />
              <Field
                label="Month"
                value={month}
                options={range(firstMonth, lastMonth)}
                nameOf={monthName}
                onChange={(chosen) => choose(year, chosen, day)}
              />
              <Field
                label="Year"
                value={year}
                options={range(earliest.getFullYear(), latest.getFullYear()).reverse()}
                onChange={(chosen) => choose(chosen, month, day)}
              />
            </>
          ) : (
            <>
              <Field
                label="Hour"
                value={hour}
                options={range(0, 23)}
                nameOf={twoDigits}
                onChange={(chosen) => chooseTime(chosen, minute)}
              />
              <Field
                label="Minute"
                value={minute}
                options={range(0, 59)}
                nameOf={twoDigits}
                onChange={(chosen) => chooseTime(hour, chosen)}
              />
            </>
          )}
        </div>
        <div style={styles.buttons}>
          <button type="button" style={styles.button} onClick={onCancel}>
            Cancel
          </button>
          <button type="submit" style={{ ...styles.button, ...styles.confirm }}>
            Confirm
          </button>
        </div>
      </form>
    </dialog>
  );
}

interface FieldProps {
  label: string;
  value: number;
  options: number[];
  nameOf?: (option: number) => string;
  onChange: (option: number) => void;
}

/**
 * `nameOf` changes only the text of an option; `onChange` receives the number. The labels "Day"
 * and "Hour" also decide which select gets the focus, so a renamed label needs the same change
 * there.
 */
function Field({ label, value, options, nameOf = String, onChange }: FieldProps) {
  // Counted over the shown texts. With all months on offer the longest is "September": 9 * 0.56 +
  // 2.2 = 7.24rem.
  const longest = Math.max(...options.map((option) => nameOf(option).length));
  return (
    // As wide as its longest text with the arrow: what a browser takes for that breaks the row too early.
    <label style={{ ...styles.field, flexBasis: `${longest * 0.56 + 2.2}rem` }}>
      {label}
      <select
        style={styles.select}
        autoFocus={label === 'Day' || label === 'Hour'}
        value={value}
        onChange={(event) => onChange(Number(event.target.value))}
      >
        {options.map((option) => (
          <option key={option} value={option}>
            {nameOf(option)}
          </option>
        ))}
      </select>
    </label>
  );
}

/**
 * Both ends are included: 3 to 5 has the length 3 and gives 3, 4, 5. If `last` is below `first`,
 * the list is empty.
 */
const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
/**
 * Day 0 is the last day of the month before. For February 2024 (month 1) this asks for day 0 of
 * March, which is 29 February. December works too, as month 12 is January of the next year.
 */
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();
/**
 * The first day exists in every month, so the name can't slip to the next one. The year has no
 * effect on it.
 */
const monthName = (month: number) =>
  new Date(2000, month, 1).toLocaleDateString('en', { month: 'long' });
const twoDigits = (part: number) => String(part).padStart(2, '0');

const FONT = 'RobotoRegular, Roboto, sans-serif';
const styles: Record<string, CSSProperties> = {
  card: {
    width: 'min(100vw - 48px, 382px)',
    padding: 0,
    border: 0,
    borderRadius: 16,
    background: '#fff',
    color: '#333',
    boxShadow: '0 8px 32px rgba(0, 0, 0, 0.25)',
  },
  form: { padding: 20, fontFamily: FONT },
  fields: { display: 'flex', flexWrap: 'wrap', gap: 10 },
  field: { flexGrow: 1, minWidth: 0, fontSize: '0.8125rem' },
  select: {
    width: '100%',
    marginTop: 6,
    padding: '12px 6px',
    border: '1px solid #d8c9c9',
    borderRadius: 10,
    background: '#fff',
    font: `1rem ${FONT}`,
  },
  buttons: { display: 'flex', justifyContent: 'flex-end', gap: 10, marginTop: 20 },
  button: {
    padding: '12px 20px',
    border: 0,
    borderRadius: 24,
    background: 'none',
    color: '#555',
    font: `1rem ${FONT}`,
    cursor: 'pointer',
  },
  confirm: { background: '#9A141A', color: '#fff' },
};
