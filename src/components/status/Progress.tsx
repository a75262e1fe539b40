import { View, type ViewProps } from 'react-native';

interface ProgressProps extends ViewProps {
  /** What is going on, such as "Uploading". */
  label: string;
  /** Leave it out while the progress isn't known. */
  percent?: number;
}

/** A view that tells screen readers how far something is. They don't read the texts inside. */
export const Progress = ({ label, percent, ...view }: ProgressProps) => (
  <View
    accessible
    role="progressbar"
    aria-label={label}
    // Phones ignore a value without its limits.
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={percent}
    {...view}
  />
);
