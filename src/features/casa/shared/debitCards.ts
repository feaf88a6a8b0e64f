const cardFiles: Record<string, string> = {
  CONV_GOLD: 'UDVSG',
  CONV_PRIVATE: 'UDVIR',
  ISLAMIC: 'UDVIG',
  ISL_GOLD: 'UDVSI',
  ISLAMIC_GOLD: 'UDVSI',
  ISL_PVT: 'UDVIG',
  ISLAMIC_PRIVATE: 'UDVIG',
}

/** Where the editors keep the picture of a segment's debit card. */
export const debitCardImage = (segment: string) => `cards/front/${cardFiles[segment] ?? 'UDVMF'}.png`
