export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  /** The earliest day that can be chosen; the first of 1900 where it is left out. */
  minimumDate?: Date;
  /** The latest day that can be chosen. */
  maximumDate?: Date;
  visible: boolean;
  onPick: (date: Date) => void;
  onCancel: () => void;
}

export const EARLIEST = new Date(1900, 0, 1);

/** The date that the picker shows first. One beyond the limits could be confirmed without being seen. */
export function startingDate(props: DateTimePickerProps): Date {
  const { value, minimumDate = EARLIEST, maximumDate = value } = props;
  if (value > maximumDate) return maximumDate;
  return value < minimumDate ? minimumDate : value;
}
