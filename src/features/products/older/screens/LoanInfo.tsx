import { useTranslation } from 'react-i18next'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useTexts } from '@/core/i18n/useTexts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { bankWord } from '../../shared/bankWord'
import type { LoanDetails } from '../../shared/types'
import { InfoPage } from '../components/InfoPage'

const nothing: LoanDetails = {}
const useLoan = () => useAppSelector((state) => state.products.loan.loanDetails)

export default function LoanInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.loanDetails')
  const segmentText = useSegmentBasedTranslation()
  const loan = useLoan().response ?? nothing
  const amount = (value: Amount) => getCurrencyFormattedString(value, loan.loanCurrency)
  return (
    <InfoPage
      title={segmentText('products.loanDetails.loanInformation')}
      rows={[
        [text('loanNumber'), loan.loanAccNo],
        [segmentText('products.loanDetails.loanDesc'), bankWord(t, loan.loanDesc, loan.loanDesc)],
        [text('totalAmount'), amount(loan.totalLoanAmount)],
        [text('totalOutstanding'), amount(loan.totalOutstanding)],
        [text('lastPaymentRecieved'), getFormattedDate(loan.lastPaymentReceivedDate)],
        [text('nextDueDate'), getFormattedDate(loan.nextDuedate)],
        [text('installmentAmount'), amount(loan.installmentAmount)],
      ]}
    />
  )
}
