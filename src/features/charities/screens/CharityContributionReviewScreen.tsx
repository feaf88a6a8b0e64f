import { useTranslation } from 'react-i18next'
import { Section, Text } from '@/core/components'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource, type Source } from '@/core/journey/sources'
import type { ROUTE_CHARITY_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { charityIcon } from '../components/charityParts'
import { charityName, currencyOf } from '../donating'
import { useDebit } from '../useDebit'
import { useDonation } from '../useDonation'

/** For a journey that has already set the amount and the account. */
export default function CharityContributionReviewScreen({ route }: ScreenProps<typeof ROUTE_CHARITY_REVIEW>) {
  const { t } = useTranslation()
  const { charityDetails, transferDetails } = route.params
  const name = charityName(t, charityDetails)
  const currency = currencyOf(charityDetails)
  const amount = transferDetails.transferAmount
  const { isLoading, debitText } = useDebit(transferDetails.account, currency)
  const debit = debitText(amount)
  const { donate, waiting } = useDonation(charityDetails, debit)
  return (
    <ReviewPage
      title={name}
      summary={{
        caption: t('charity.youArePaying'),
        amount,
        currency,
        to: { name, icon: charityIcon(charityDetails) },
      }}
      action={{
        label: `${t('charity.contribute')} ${getCurrencyFormattedString(amount, currency)}`,
        loading: waiting,
        disabled: isLoading,
        onPress: () => donate(transferDetails),
      }}
    >
      <Section title={t('lable.payingFrom')}>
        <PayingFromAccountCard account={transferDetails.account} />
        {!!debit && <Text variant="paragraph5">{t('charity.willBeDebited', { amount: debit })}</Text>}
      </Section>
    </ReviewPage>
  )
}

function PayingFromAccountCard({ account }: { account: Source }) {
  const { name, identifier } = describeSource(account)
  return (
    <AccountSlab
      itemTitle={name}
      accountNumber={identifier}
      balance={account.availableBalance}
      currency={account.currency}
    />
  )
}
