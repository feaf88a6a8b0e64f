import type { KeyIn } from '@/core/i18n/textKeys'
import { type Amount, sumAmounts } from '@/core/utils/amounts'
import { getSectionData } from '@/core/utils/sections'
import { prefixZero } from '@/core/utils/texts'
import type { Statement } from '../shared/types'

export const OrvanaPointBreakUp = {
  RELATIONSHIP_POINTS: 'RELATIONSHIP_POINTS',
  SPECIAL_OFFERS: 'SPECIAL_OFFERS',
  CARD_SPEND_POINTS: 'CARD_SPEND_POINTS',
  ORVANA_POINTS_REDEEMED: 'ORVANA_POINTS_REDEEMED',
  DEBIT_ADJUSTMENTS: 'DEBIT_ADJUSTMENTS',
} as const
export type OrvanaPointBreakUp = (typeof OrvanaPointBreakUp)[keyof typeof OrvanaPointBreakUp]

/** `day` has the format "2026-03-05". It is '' if the date is missing or unreadable. */
type Movement = { title: string; points: number; day: string; amountSpend?: Amount }

const STRICT = /^(\d{2})\/(\d{2})\/(\d{4})$/
const LENIENT = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/

function dayOf(text = '', pattern = LENIENT) {
  const [, day, month, year] = pattern.exec(text) ?? []
  return day && month ? `${year}-${prefixZero(month)}-${prefixZero(day)}` : ''
}

type Kind = {
  label: KeyIn<'productRewards.orvanaStatement'>
  empty: KeyIn<'productRewards.orvanaStatement'>
  isDebit?: boolean
  read: (statement: Partial<Statement>) => Movement[] | undefined
}

/** `label` and `empty` are text keys of the statement. */
export const movementKinds: Record<OrvanaPointBreakUp, Kind> = {
  RELATIONSHIP_POINTS: {
    label: 'relationshipPointsLabel',
    empty: 'emptyRelationshipDesc',
    read: ({ totalPointsEarned }) =>
      totalPointsEarned?.relationshipPoints?.relationshipDetails?.map((one) => ({
        title: one.relProduct,
        points: one.relPointsEarned,
        day: '',
      })),
  },
  SPECIAL_OFFERS: {
    label: 'specialOfferLabel',
    empty: 'emptySpecialOfferDesc',
    read: ({ totalPointsEarned }) =>
      totalPointsEarned?.specialOffers?.offerDetails?.map((one) => ({
        title: one.offerName,
        points: one.totalEarned,
        day: dayOf(one.earnedDate),
      })),
  },
  CARD_SPEND_POINTS: {
    label: 'cardSpendPointsLabel',
    empty: 'emptyCardSpendDesc',
    read: ({ totalPointsEarned }) =>
      totalPointsEarned?.cardSpendPoints?.cardSpendDetails?.map((one) => ({
        title: one.txnDescription,
        points: one.pointsEarned,
        day: dayOf(one.txnDate),
        amountSpend: one.amountSpend,
      })),
  },
  ORVANA_POINTS_REDEEMED: {
    label: 'orvanaPointsRedeemedLabel',
    empty: 'emptyOrvanaPointRedeemedDesc',
    isDebit: true,
    read: ({ pointsRedeemed }) =>
      pointsRedeemed?.redeemDetails?.map((one) => ({
        title: one.redeemSource,
        points: one.redeemPoints,
        day: dayOf(one.redeemDate, STRICT),
      })),
  },
  DEBIT_ADJUSTMENTS: {
    label: 'debitAdjustmentsLabel',
    empty: 'emptyDebitAdjustDesc',
    isDebit: true,
    read: ({ pointsAdjustments }) =>
      pointsAdjustments?.adjustmentDetails?.map((one) => ({
        title: one.adjReason,
        points: one.adjPoints,
        day: dayOf(one.adjDate),
      })),
  },
}

/** The effect of all movements of a kind on the balance. Negative if they reduce it. */
export function totalOf(kind: OrvanaPointBreakUp, statement: Statement) {
  const { read, isDebit } = movementKinds[kind]
  return sumAmounts((read(statement) ?? []).map(({ points }) => (isDebit ? -points : points)))
}

/** The movements of a kind, grouped by day. The latest day comes first, and movements without a date come last. */
export function movementsByDay(kind: OrvanaPointBreakUp, statement: Partial<Statement>) {
  const movements = movementKinds[kind].read(statement) ?? []
  const { compare } = new Intl.Collator()
  return getSectionData(
    movements.sort((one, other) => compare(other.day, one.day)),
    'day',
  )
}
