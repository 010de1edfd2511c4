import type { DatePicker } from './date-picker';

export const datePicker: DatePicker = {};
