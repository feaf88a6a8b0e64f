import type { Amount } from '@/core/utils/amounts'
import { PRODUCT_TYPE } from '../investmentConstants'

export type Holding = {
  symbol?: string
  fundID?: string
  marketValueUSD?: Amount
  asOnDate?: string
  investmentAmount?: Amount
  currency?: string
  currentNAV?: Amount
  unitsAmountInvested?: Amount
  coupon?: string
  maturityDate?: string
  lastPrice?: Amount
  aedValue?: Amount
  valueInUSD?: Amount
  quantity?: Amount
  availableQuantity?: Amount
  marketPrice?: Amount
}

/** `Others` are shown as funds, the rest as shares. */
export const SecurityType = { LocalTrading: 'LocalTrading', Others: 'Others' } as const

export type HoldingDetail = { item: Holding; type: keyof typeof SecurityType; investmentType?: string }

/** The display of the holdings by section title. */
export const holdingKinds = {
  bonds: { type: SecurityType.Others, investmentType: PRODUCT_TYPE.BONDS },
  equityLocal: { type: SecurityType.LocalTrading, investmentType: PRODUCT_TYPE.EQUITIES },
  mutualFunds: { type: SecurityType.Others },
  structuredProducts: { type: SecurityType.Others },
  localTrading: { type: SecurityType.LocalTrading, investmentType: PRODUCT_TYPE.LOCAL },
} satisfies Record<string, Omit<HoldingDetail, 'item'>>

export type HoldingSection = { title: keyof typeof holdingKinds; data?: Holding[]; total?: Amount; totalInAed?: Amount }

type Totals<Kind extends string> = Partial<Record<`${Kind}Value${'USD' | 'AED'}`, Amount>>
export type BondsAnswer = Totals<'bonds' | 'equity' | 'mutual' | 'structured'> &
  Partial<Record<'bondsResponseList' | 'equityList' | 'mutualFundsList' | 'structuredList', Holding[]>>
export type LocalTradingAnswer = Totals<'trade'> & { responseList?: Holding[] }

export const bondSections = ({ data }: { data?: BondsAnswer }): HoldingSection[] =>
  data
    ? [
        { title: 'bonds', data: data.bondsResponseList, total: data.bondsValueUSD, totalInAed: data.bondsValueAED },
        { title: 'equityLocal', data: data.equityList, total: data.equityValueUSD, totalInAed: data.equityValueAED },
        {
          title: 'mutualFunds',
          data: data.mutualFundsList,
          total: data.mutualValueUSD,
          totalInAed: data.mutualValueAED,
        },
        {
          title: 'structuredProducts',
          data: data.structuredList,
          total: data.structuredValueUSD,
          totalInAed: data.structuredValueAED,
        },
      ]
    : []

export function localTradingSections({ data }: { data?: LocalTradingAnswer }): HoldingSection[] {
  if (!data) return []
  const { responseList = [], tradeValueUSD = 0, tradeValueAED = 0 } = data
  return [{ title: 'localTrading', data: responseList, total: tradeValueUSD, totalInAed: tradeValueAED }]
}

export const holdingName = ({ item, type }: HoldingDetail) => (type === SecurityType.Others ? item.fundID : item.symbol)

/** The value of a holding with its currency: dirhams for local trading, dollars for all others. */
export function valueOf({ item, type, investmentType }: HoldingDetail): [Amount, string] {
  if (type === SecurityType.Others) return [item.marketValueUSD, 'USD']
  return investmentType === PRODUCT_TYPE.LOCAL ? [item.aedValue, 'AED'] : [item.valueInUSD, 'USD']
}
