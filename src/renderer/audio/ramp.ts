/** Moves a gain from where it is now to a new value, in a straight line over the fade time. */
export function rampGain({ gain, context }: GainNode, value: number, fadeMs: number): void {
  const now = context.currentTime;
  gain.cancelScheduledValues(now);
  if (fadeMs <= 0) {
    gain.setValueAtTime(value, now);
    return;
  }
  gain.setValueAtTime(gain.value, now);
  gain.linearRampToValueAtTime(value, now + fadeMs / 1000);
}
