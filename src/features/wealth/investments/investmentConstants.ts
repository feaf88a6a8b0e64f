export const PRODUCT_TYPE = {
  GSTA: 'GSTA',
  GOLD: 'gold',
  SILVER: 'silver',
  LOCAL: 'LOCAL_TRADING',
  EQUITIES: 'EQUITIES',
  BONDS: 'BONDS',
} as const

/** Silver is bought and sold in the same words. */
export const GOLD_TRANSACTION_TYPE = { BUY: 'buy', SELL: 'sell' } as const
export const SAXO_TRANSACTION_TYPE = { DEPOSIT: 'deposit', WITHDRAW: 'withdraw' } as const

/** Of global stocks and metals; the `CURRENCY` of an IPO and of the wallet is the dirham. */
export const CURRENCY = 'USD'
export const CURRENCY_AED = 'AED'

/** Dirhams for a dollar, for showing a value only: orders go at the bank's live rate. */
export const RATE_DHIRAM_TO_DOLLAR = 3.674
