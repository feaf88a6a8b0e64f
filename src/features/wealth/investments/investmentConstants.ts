export const PRODUCT_TYPE = {
  GSTA: 'GSTA',
  GOLD: 'gold',
  SILVER: 'silver',
  LOCAL: 'LOCAL_TRADING',
  EQUITIES: 'EQUITIES',
  BONDS: 'BONDS',
} as const

/** Also used for silver. */
export const GOLD_TRANSACTION_TYPE = { BUY: 'buy', SELL: 'sell' } as const
export const SAXO_TRANSACTION_TYPE = { DEPOSIT: 'deposit', WITHDRAW: 'withdraw' } as const

/** The currency of global stocks and metals. The `CURRENCY` of an IPO and of the wallet is the dirham. */
export const CURRENCY = 'USD'
export const CURRENCY_AED = 'AED'

/** Dirhams per dollar. For display only, because orders use the bank's live rate. */
export const RATE_DHIRAM_TO_DOLLAR = 3.674
