export function bundleWhenStale(): Promise<{ electron: string; programs: string }>;
