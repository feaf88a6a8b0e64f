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

/** A main reason has a code, or a list of finer ones. */
export type MainReason = { title: string; value?: string; seondaryReasonList?: Reason[] }

const codes = [
  [POOR_EXP, L_PRODUCT],
  [POOR_EXP, L_PRICING, L_PRICING, L_PRODUCT],
  [CLOSE, CLOSE],
  [LENDING, LENDING, LENDING],
  LEAVE,
  TAIL_MNGMT,
]
const ordinals = ['first', 'second', 'third', 'fourth']

export const ClosuresReasonList = (text: TextsOf<'codes.casa.accountClosure.screen3'>) =>
  codes.map((code, at): MainReason => {
    const own = (key: string) => text(`closureReasons.reason${at + 1}.${key}`)
    if (typeof code === 'string') return { title: own('master'), value: code }
    return {
      title: own('master'),
      seondaryReasonList: code.map((value, place) => ({ value, title: own(`secondary.${ordinals[place]}`) })),
    }
  })

const CLOSE_WISP_SAVER_REASONS_TYPES = [
  'POOR_EXP',
  'L_PRICING_01',
  'LENDING_01',
  'L_PRICING_02',
  'L_PRICING_03',
  'LEAVE',
  'L_PRICING_04',
  'LENDING_02',
  'LENDING',
]

export const CloseWispSaverReasonsList = (text: TextsOf<'codes.casa.closeWispSaver.screen1'>) =>
  CLOSE_WISP_SAVER_REASONS_TYPES.map((value, at) => ({ value, label: text(`reasons.modalList${at + 1}`) }))
