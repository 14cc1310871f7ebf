export const playbackPill = {} as const;
