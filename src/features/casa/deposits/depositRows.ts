import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { DepositDetails } from '@/features/products/shared/types'
import { balanceOf } from './depositRules'

export const dateRows = (
  text: Translate<'depositDate' | 'maturityDate'>,
  { depositDate, maturityDate }: DepositDetails,
) => [
  { label: text('depositDate'), value: getFormattedDate(depositDate) },
  { label: text('maturityDate'), value: getFormattedDate(maturityDate) },
]

export const depositRows = (
  text: Translate<'depositDate' | 'maturityDate' | 'depositAmount'>,
  deposit: DepositDetails,
) => [
  { label: text('depositAmount'), value: getCurrencyFormattedString(balanceOf(deposit), deposit.depositCurrency) },
  ...dateRows(text, deposit),
]
