import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { Page, useForm } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { AmountField } from '@/core/journey/AmountField'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import { availableOf, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import type { ROUTE_SELECT_CHARITY_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { CharityProgress, CharityRow } from '../components/charityParts'
import { currencyOf, DONATION_LIMITS, getDonationAmountError } from '../donating'
import { charityAccounts } from '../state'
import { useDebit } from '../useDebit'
import { useDonation } from '../useDonation'

const SUGGESTIONS = [25, 50, 100, 500]

export default function CharityAmountScreen({ route }: ScreenProps<typeof ROUTE_SELECT_CHARITY_AMOUNT>) {
  const { t } = useTranslation()
  const { charityDetails, fromAccount, amount: offered } = route.params
  const currency = currencyOf(charityDetails)
  const listing = useRead(charityAccounts)
  const { accounts, suggestedAccount, finTxnNo = '' } = listing.response ?? {}
  const suggested = fromAccount ? { accountNumber: fromAccount } : suggestedAccount
  const [account, setAccount] = useSource(accounts, { suggested, whyNot: unlessActive })

  const funds = { currency, available: availableOf(account, currency) }
  const { isLoading, debitOf, debitText } = useDebit(account, currency)
  const form = useForm(
    { amount: offered ? offered.toFixed(2) : '', account: '' },
    {
      amount: [(text) => getDonationAmountError(t, text, currency), validAmount(funds)],
      account: (_, { amount }) => {
        if (!account) return t('lable.selectAnAccount')
        return Number(debitOf(Number(amount))) > Number(availableOf(account)) && t('global.insufficientFunds')
      },
    },
    { keeps: charityDetails.id },
  )
  const given = Number(form.values.amount)
  const debit = debitText(given)
  const { donateWithOtp } = useDonation(charityDetails, debit)
  const give = form.submit(
    ({ amount }) => account && donateWithOtp({ transferAmount: Number(amount), account, finTxnNo }),
  )
  const total = given ? getCurrencyFormattedString(given, currency) : ''

  return (
    <Page
      title={t('charity.title')}
      action={{ label: `${t('charity.contribute')} ${total}`.trim(), onPress: give, disabled: isLoading }}
    >
      <CharityRow charity={charityDetails} />
      <AmountField {...funds} {...DONATION_LIMITS} {...form.text('amount')} suggestions={SUGGESTIONS} />
      <SourcePicker
        {...form.choice('account')}
        state={listing}
        sources={accounts}
        value={account}
        onChange={setAccount}
        whyNot={unlessActive}
        needs={{ amount: form.values.amount, currency }}
        tip={debit && t('charity.willBeDebited', { amount: debit })}
      />
      <CharityProgress charity={charityDetails} />
      {!!charityDetails.backgroundSource && <FooterBanner />}
    </Page>
  )
}

/** The charity's permit and a small banner, if the customer came from the home's banner. */
function FooterBanner() {
  const { t } = useTranslation()
  const language = useAppSelector((state) => state.app.setup.lang)
  const source = (name: string) => ({ uri: pictureUrl(`channel/dashboard/banners/${name}.png`) })
  return (
    <View style={styles.banner}>
      <Image source={source('charityDarElber_workPermit')} alt={t('charity.permit')} style={styles.picture} />
      <Image source={source(`CharityDalrElber_small_${language}`)} style={styles.picture} />
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: spacing.sm },
  picture: { flex: 1, aspectRatio: 342 / 140, borderRadius: radius.md },
})
