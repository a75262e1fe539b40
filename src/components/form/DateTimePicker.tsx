/** Phones have one of their own. */
export { DateTimePicker } from '@/platform/DateTimePicker';
