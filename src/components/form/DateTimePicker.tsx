/** The phone's own picker. Browsers have one of the app. */
export { DateTimePicker } from '@/platform/views/DateTimePicker';
