export const notificationPill = {} as const;
