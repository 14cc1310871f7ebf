import { definePref } from "./definePref";
import { booleanOr } from "./fields";

export interface NotificationPrefs {
  meetingNotifications: boolean;
  showStatusPill: boolean;
}

const pref = definePref<NotificationPrefs>(
  "notification-prefs",
  (stored) => ({
    meetingNotifications: booleanOr(stored.meetingNotifications, true),
    showStatusPill: booleanOr(stored.showStatusPill, true),
  }),
  () => ({ meetingNotifications: true, showStatusPill: true }),
);

export const loadNotificationPreferences = pref.load;
export const getNotificationPreferences = pref.get;
export const resetNotificationPreferences = pref.reset;
export const saveNotificationPreferences = (partial: Partial<NotificationPrefs>) =>
  pref.save({ ...pref.get(), ...partial });
