/*
 * Reads one loan by the account number in the product record and shows its description, number,
 * total and outstanding amount. The response fills the view, and a selected action leads to the
 * loan information route. Labels for the amounts come from the segment-based translator, those for
 * the actions from the plain one.
 */
import { useTranslation } from 'react-i18next'
import { AppHeader, Layout, UIView } from '@/core/components'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ROUTE_DASH_LOAN_INFO } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { showFailure } from '@/core/state/showFailure'
import { useRead } from '@/core/state/useRead'
import { bankWord } from '../../shared/bankWord'
import type { LoanDetails } from '../../shared/types'
import { loanDetails } from '../../state'
import { detailActions } from '../components/detailActions'
import { useProductRecord } from '../useProductRecord'

type Props = { navigation: Navigation }

/**
 * A single shared object, used until the read has a response.
 */
const nothing: LoanDetails = {}

export default function LoanDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { loanAccNo = '' } = useProductRecord()
  // The empty default for loanAccNo turns skip on, so a record without a loan number asks for no
  // read. Both failure callbacks lead to showFailure.
  const { response, loading } = useRead(loanDetails, loanAccNo, {
    skip: !loanAccNo,
    onError: showFailure,
    onUnheard: showFailure,
  })
  // The title, number and amounts below come from this response and not from the product record,
  // so they are undefined until it arrives. Amounts are passed on unformatted, together with
  // loanCurrency.
  const loan = response ?? nothing
  // The callback given to detailActions turns a name into a full text key, so info becomes
  // products.loanDetails.info. onSelect ignores which action was chosen.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.LoanDetail
        info={{
          title: bankWord(t, loan.loanDesc, loan.loanDesc),
          desc: loan.loanAccNo,
          currency: loan.loanCurrency,
          totalLoanAmount: loan.totalLoanAmount,
          totalOutstanding: loan.totalOutstanding,
        }}
        labels={{
          primaryLabel: segmentText('products.loanDetails.totalLoanAmount'),
          secondaryLabel: segmentText('products.loanDetails.outstandingAmount'),
        }}
        actions={detailActions((name) => t(`products.loanDetails.${name}`))}
        loading={loading}
        onSelect={() => navigation.navigate(ROUTE_DASH_LOAN_INFO)}
      />
    </Layout.Scrollable>
  )
}
