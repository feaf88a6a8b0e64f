export function sdksOf(settings: Record<string, string>, platform: string): string[]
