import { USER_SEGMENT } from './casaConstants'

const cardFiles: Record<string, string> = {
  [USER_SEGMENT.CONV_GOLD]: 'UDVSG',
  [USER_SEGMENT.CONV_PRIVATE]: 'UDVIR',
  [USER_SEGMENT.ISLAMIC]: 'UDVIG',
  [USER_SEGMENT.ISL_GOLD]: 'UDVSI',
  [USER_SEGMENT.ISLAMIC_GOLD]: 'UDVSI',
  [USER_SEGMENT.ISL_PVT]: 'UDVIG',
  [USER_SEGMENT.ISLAMIC_PRIVATE]: 'UDVIG',
}

/** The path of a segment's debit card picture in the content system. */
export const debitCardImage = (segment: string) => `cards/front/${cardFiles[segment] ?? 'UDVMF'}.png`
