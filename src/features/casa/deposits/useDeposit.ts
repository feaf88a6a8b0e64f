import { useTexts } from '@/core/i18n/useTexts'
import { usePrice } from '@/core/journey/usePrice'
import type { DepositDetails } from '@/features/products/shared/types'
import { depositDetails } from '@/features/products/state'
import { balanceOf } from './depositRules'

/** The deposit with its current balance. It may have been renewed, with its interest, since the page was opened. */
export function useDeposit(known: DepositDetails = {}) {
  const text = useTexts('codes.casa.common')
  const { depositAcctNo: accountNumber, branch } = known
  const balanceIn = (details?: DepositDetails | null) => (details && balanceOf(details)) ?? balanceOf(known)
  const price = usePrice(depositDetails, { accountNumber, branch }, (details) => Number(balanceIn(details)), {
    skip: !accountNumber,
    known,
    changed: text('balanceChanged'),
  })
  const { response } = price
  return { deposit: { ...known, ...response, currentBalance: balanceIn(response) }, price }
}
