export function canTryHelper(): boolean;
export function compile(sources: string[], program: string): void;
export function buildHelper(program: string, sessions?: string): void;
