export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  /** The earliest day that can be chosen; that of 1900 unless given. */
  minimumDate?: Date;
  /** The latest day that can be chosen. */
  maximumDate?: Date;
  visible: boolean;
  onPick: (date: Date) => void;
  onCancel: () => void;
}

export const EARLIEST = new Date(1900, 0, 1);

/** Where the picker starts: a value beyond its limits would be picked unseen. */
export function startingDate(props: DateTimePickerProps): Date {
  const { value, minimumDate = EARLIEST, maximumDate = value } = props;
  if (value > maximumDate) return maximumDate;
  return value < minimumDate ? minimumDate : value;
}
