export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  /** The earliest day that can be chosen. By default this is 1 January 1900. */
  minimumDate?: Date;
  /** The latest day that can be chosen. */
  maximumDate?: Date;
  visible: boolean;
  onPick: (date: Date) => void;
  onCancel: () => void;
}

export const EARLIEST = new Date(1900, 0, 1);

/**
 * The date that the picker shows first. It is moved inside the limits, as otherwise a wrong date could be
 * confirmed.
 */
export function startingDate(props: DateTimePickerProps): Date {
  const { value, minimumDate = EARLIEST, maximumDate = value } = props;
  if (value > maximumDate) return maximumDate;
  return value < minimumDate ? minimumDate : value;
}
