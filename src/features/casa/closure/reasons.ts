import type { TextsOf } from '@/core/i18n/textKeys'
import type { Reason } from './state'

export const CLOSE_REASEONS_TYPES = {
  POOR_EXP: 'POOR_EXP',
  L_PRODUCT: 'L_PRODUCT',
  L_PRICING: 'L_PRICING',
  CLOSE: 'CLOSE',
  LENDING: 'LENDING',
  LEAVE: 'LEAVE',
  TAIL_MNGMT: 'TAIL_MNGMT',
} as const
const { POOR_EXP, L_PRODUCT, L_PRICING, CLOSE, LENDING, LEAVE, TAIL_MNGMT } = CLOSE_REASEONS_TYPES

/** A main reason has either a code or a list of secondary reasons. */
export type MainReason = { title: string; value?: string; seondaryReasonList?: Reason[] }

/** Several reasons share a code, so compare titles. */
export const ClosuresReasonList = (text: TextsOf<'codes.casa.accountClosure.screen3.closureReasons'>): MainReason[] => [
  {
    title: text('reason1.master'),
    seondaryReasonList: [
      { value: POOR_EXP, title: text('reason1.secondary.first') },
      { value: L_PRODUCT, title: text('reason1.secondary.second') },
    ],
  },
  {
    title: text('reason2.master'),
    seondaryReasonList: [
      { value: POOR_EXP, title: text('reason2.secondary.first') },
      { value: L_PRICING, title: text('reason2.secondary.second') },
      { value: L_PRICING, title: text('reason2.secondary.third') },
      { value: L_PRODUCT, title: text('reason2.secondary.fourth') },
    ],
  },
  {
    title: text('reason3.master'),
    seondaryReasonList: [
      { value: CLOSE, title: text('reason3.secondary.first') },
      { value: CLOSE, title: text('reason3.secondary.second') },
    ],
  },
  {
    title: text('reason4.master'),
    seondaryReasonList: [
      { value: LENDING, title: text('reason4.secondary.first') },
      { value: LENDING, title: text('reason4.secondary.second') },
      { value: LENDING, title: text('reason4.secondary.third') },
    ],
  },
  { title: text('reason5.master'), value: LEAVE },
  { title: text('reason6.master'), value: TAIL_MNGMT },
]

export const CloseWispSaverReasonsList = (text: TextsOf<'codes.casa.closeWispSaver.screen1.reasons'>) => [
  { value: 'POOR_EXP', label: text('modalList1') },
  { value: 'L_PRICING_01', label: text('modalList2') },
  { value: 'LENDING_01', label: text('modalList3') },
  { value: 'L_PRICING_02', label: text('modalList4') },
  { value: 'L_PRICING_03', label: text('modalList5') },
  { value: 'LEAVE', label: text('modalList6') },
  { value: 'L_PRICING_04', label: text('modalList7') },
  { value: 'LENDING_02', label: text('modalList8') },
  { value: 'LENDING', label: text('modalList9') },
]
