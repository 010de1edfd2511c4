export const ProfileReminder = (_props: { testIDScreen?: string }) => null;
