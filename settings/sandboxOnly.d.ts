export const standIns: string[]
export function isSandboxOnly(path: string): boolean
