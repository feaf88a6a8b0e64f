import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { DepositDetails } from '@/features/products/types'
import type { Texts } from '../shared/useTexts'

export const dateRows = (text: Texts, { depositDate, maturityDate }: DepositDetails) => [
  { label: text('depositDate'), value: getFormattedDate(depositDate) },
  { label: text('maturityDate'), value: getFormattedDate(maturityDate) },
]

export const depositRows = (text: Texts, deposit: DepositDetails) => [
  { label: text('depositAmount'), value: getCurrencyFormattedString(deposit.currentBalance, deposit.depositCurrency) },
  ...dateRows(text, deposit),
]
