/*
 * Holds two loan screens: a detail screen that reads the loan and an information screen that lists
 * the stored response. The read is keyed by the loan account number in the product record, and
 * selecting an action moves on to the information route. The information screen sends no request
 * and relies on the loanDetails state being filled already. Labels come partly from the plain
 * translator and partly from the segment-based one. The bare imports of text modules count for
 * their side effects and have to stay.
 */
import { useTranslation } from 'react-i18next'
import { AppHeader, Icon, Layout, UIView } from '@/core/components'
import { InfoIcon, MoreIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_LOAN_INFO } from '@/core/navigation/routeNames'
import type { Navigation, RouteName } from '@/core/navigation/screenProps'
import { tellFailure } from '@/core/state/tellFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { bankWord } from '../../bankWord'
import { loanDetails } from '../../state'
import type { LoanDetails } from '../../types'
import { InfoPage } from '../components/InfoPage'
import { useProductRecord } from '../useProductRecord'
import '../../texts'
import '../../summary/texts'
import '../texts'

type Props = { navigation: Navigation }

/** Every action leads to the loan's information. */
const getRoute = (_actionLabel?: string): RouteName => ROUTE_DASH_LOAN_INFO

/**
 * Lets both screens read loan fields before a response exists; each field is then undefined.
 */
const nothing: LoanDetails = {}
/**
 * Used by the information screen alone; the detail screen takes its response from useRead.
 */
const useLoan = () => useAppSelector((state) => state.products.loan.loanDetails)

/**
 * Each key completes a text key: info becomes products.loanDetails.info. No fallback label is
 * passed, so a new entry needs its text.
 */
const actionIcons = { info: <InfoIcon />, security: <ShieldIcon />, others: <MoreIcon /> }

export function LoanDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  // This number only selects which loan to read. The number on screen comes from the response, so
  // it is absent until the loan has been read.
  const { loanAccNo = '' } = useProductRecord()
  // A missing account number turns skip on, and errors go to tellFailure.
  const { response, loading } = useRead(loanDetails, loanAccNo, { skip: !loanAccNo, onError: tellFailure })
  // The view is rendered even without a response, with undefined amounts and the loading flag
  // beside them.
  const loan = response ?? nothing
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
        actions={Object.entries(actionIcons).map(([key, icon]) => ({
          actionLabel: t(`products.loanDetails.${key}`),
          icon: <Icon>{icon}</Icon>,
        }))}
        loading={loading}
        onSelect={(action) => navigation.navigate(getRoute(action?.actionLabel))}
      />
    </Layout.Scrollable>
  )
}

/**
 * Mixes two translators on purpose of each label: the title and the description label go through
 * the segment-based one, the other labels through the plain one.
 */
export function LoanInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.loanDetails')
  const segmentText = useSegmentBasedTranslation()
  // An empty loan replaces a missing response, so all seven rows are still built.
  const loan = useLoan().response ?? nothing
  // Formats each amount in loanCurrency, the loan's own currency, so the rows below need to pass
  // only the value.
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
