import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * The campaigns of which customers want to be reminded, each behind its customer's id: the reminders stand at the server,
 * also after a sign-out, and the next customer sees only their own.
 */
const initialReminder = { gsReminder: [] as string[] };

interface Reminder {
  campaignPid: string;
  userId: string;
}

const reminderOf = ({ campaignPid, userId }: Reminder) => `${userId} ${campaignPid}`;

/** Older versions have kept the campaign alone: that counts for whoever uses the phone. */
export const isReminded = (reminders: readonly string[], reminder: Reminder) =>
  reminders.includes(reminderOf(reminder)) || reminders.includes(reminder.campaignPid);

export const gsReminderSlice = createSlice({
  name: 'gsReminder',
  initialState: initialReminder,
  reducers: {
    updateGSreminder: (state, { payload }: PayloadAction<Reminder>) => {
      state.gsReminder.push(reminderOf(payload));
    },
    clearGSReminder: () => initialReminder,
  },
});

export const gsReminderReducer = gsReminderSlice.reducer;
export const { updateGSreminder, clearGSReminder } = gsReminderSlice.actions;
