import type { Translate } from '@/core/i18n/textKeys'
import type { ExistingDeal } from './state'

/** A kind of deal for which there is no text goes by the bank's word. */
export const dealName = (text: Translate<'title'>, { dealFinalType }: ExistingDeal) =>
  dealFinalType ? text(`types.${dealFinalType}`, { defaultValue: dealFinalType }) : text('title')
