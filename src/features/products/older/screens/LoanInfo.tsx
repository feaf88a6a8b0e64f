/*
 * Lists the loan response kept in the Redux store as label and value rows, with every label taken
 * from the segment texts. It sends no request, so an earlier read has to have filled the state.
 */
import { useTranslation } from 'react-i18next'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { bankWord } from '../../shared/bankWord'
import type { LoanDetails } from '../../shared/types'
import { InfoPage } from '../components/InfoPage'

/**
 * Used when the store has no response, so field access below cannot fail on a missing object.
 */
const nothing: LoanDetails = {}
const useLoan = () => useAppSelector((state) => state.products.loan.loanDetails)

export default function LoanInfo() {
  const { t } = useTranslation()
  const text = useSegmentTexts('products.loanDetails')
  // Only the response is used; the rows appear whether or not a read is still running.
  const loan = useLoan().response ?? nothing
  // Ties the three amounts to loanCurrency. Dates go through getFormattedDate instead, and the
  // loan number is shown as stored.
  const amount = (value: Amount) => getCurrencyFormattedString(value, loan.loanCurrency)
  return (
    <InfoPage
      title={text('loanInformation')}
      rows={[
        [text('loanNumber'), loan.loanAccNo],
        [text('loanDesc'), bankWord(t, loan.loanDesc, loan.loanDesc)],
        [text('totalAmount'), amount(loan.totalLoanAmount)],
        [text('totalOutstanding'), amount(loan.totalOutstanding)],
        [text('lastPaymentRecieved'), getFormattedDate(loan.lastPaymentReceivedDate)],
        [text('nextDueDate'), getFormattedDate(loan.nextDuedate)],
        [text('installmentAmount'), amount(loan.installmentAmount)],
      ]}
    />
  )
}
