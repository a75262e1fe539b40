export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  /** The latest day that can be chosen. */
  maximumDate?: Date;
  visible: boolean;
  onPick: (date: Date) => void;
  onCancel: () => void;
}

/** Where the picker starts: a value after the latest day would be picked unseen. */
export function startingDate({ value, maximumDate }: DateTimePickerProps): Date {
  return maximumDate && value > maximumDate ? maximumDate : value;
}
