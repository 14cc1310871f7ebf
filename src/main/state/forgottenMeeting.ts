let isForgotten = false;

/**
 * Whether the running meeting belongs to what the user is just having deleted. Its page says goodbye with one more record,
 * which would bring the meeting back.
 */
export const isMeetingForgotten = () => isForgotten;

export function forgetMeeting(forgotten: boolean): void {
  isForgotten = forgotten;
}
