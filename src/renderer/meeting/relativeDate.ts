import i18next from "i18next";
import { activeUiLocale } from "../i18n/setup";

const DAY_MS = 24 * 60 * 60 * 1000;

/** When something was, as people say it: "Today, 14:05", or the weekday, or the date. */
export function formatRelativeDate(date: Date, now = new Date()): string {
  const locale = activeUiLocale();
  const time = date.toLocaleTimeString(locale, { hour: "2-digit", minute: "2-digit" });
  // Days on which the clocks change have 23 or 25 hours.
  const days = Math.round((midnight(now) - midnight(date)) / DAY_MS);
  if (days === 0) return i18next.t("meetings.date.today", { time });
  if (days === 1) return i18next.t("meetings.date.yesterday", { time });
  if (days < 7)
    return i18next.t("meetings.date.weekday", { weekday: date.toLocaleDateString(locale, { weekday: "long" }), time });
  const day = date.toLocaleDateString(locale, { day: "numeric", month: "short", year: "numeric" });
  return i18next.t("meetings.date.full", { date: day, time });
}

const midnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();
