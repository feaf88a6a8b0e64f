import type { Translate } from '@/core/i18n/textKeys'
import type { ExistingDeal } from './state'

/** Falls back to the bank's name for a kind of deal that has no text. */
export const dealName = (text: Translate<'title'>, { dealFinalType }: ExistingDeal) =>
  dealFinalType ? text(`types.${dealFinalType}`, { defaultValue: dealFinalType }) : text('title')
