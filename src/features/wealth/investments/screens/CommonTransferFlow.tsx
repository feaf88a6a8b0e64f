/*
 * Takes an amount, converts it at the selected account's rate and sends the finished order to the
 * product's review screen. Transfer and account start as route parameters but are replaced by
 * their newest versions, so limits and prices follow refreshed data. One function builds the order
 * for the balance check, the price preview and the review, which keeps all three in agreement.
 */
import { useTranslation } from 'react-i18next'
import { Page, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { ReviewList } from '@/core/journey/ReviewList'
import { validAmount } from '@/core/journey/amountRules'
import type { ROUTE_INVESTMENT_GOLD_BUY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { investmentProducts } from '@/features/products/holdings/investments'
import { checkBalance, isSell, priced, textsOf } from '../investmentHelpers'
import { priceRows } from '../orderSummary'
import { sourceAccounts } from '../state'
import { useNewestAccount, useNewestTransfer } from '../useNewest'

/** Asks for the amount of a purchase, sale, deposit or withdrawal, in the investment's currency. */
export default function CommonTransferFlow({ navigation, route }: ScreenProps<typeof ROUTE_INVESTMENT_GOLD_BUY>) {
  const { t } = useTranslation()
  // The parameters are a snapshot from the previous step, so the figures below must be read from
  // these results and not from `route.params`.
  const investmentProductDetails = useNewestTransfer(route.params.investmentProductDetails)
  const selectedAccount = useNewestAccount(investmentProductDetails, route.params.selectedAccount)
  const { id, type, investmentAccount } = investmentProductDetails
  useRefetchStored(sourceAccounts, id)
  const { currency, available } = investmentAccount
  const { reviewRoute, suggestions } = investmentProducts[id]
  const text = useTexts(textsOf({ id, type }))

  // At a rate of 9600, an amount of 2 ounces gives a `convertedAmount` of 19,200 dirhams. An empty
  // field converts to 0, so the preview can be drawn before anything is typed.
  const orderOf = (amount: string) => priced(investmentProductDetails, selectedAccount, amount)
  const balance = getCurrencyFormattedString(selectedAccount.availableBalance, selectedAccount.currency)
  // Compares in the bank account's currency: 1 ounce at 9600 is not covered by 9,000 dirhams. The
  // result is `false` for a sale or withdrawal.
  const shortfall = (amount: string) =>
    checkBalance(selectedAccount.availableBalance, orderOf(amount).convertedAmount, type) &&
    t('products.investmentDetails.notCovered', { balance })
  // Only a sale or withdrawal is capped by the investment's holding. The others are limited by the
  // bank balance, through `shortfall`.
  const limits = { currency, available: isSell(type) ? available : undefined }
  const form = useForm(
    { amount: '' },
    { amount: [validAmount(limits), shortfall] },
    { keeps: investmentAccount.identifier },
  )
  const field = form.text('amount')

  // The shortfall is worked out again on each render, so it appears while typing and goes away
  // when a newer balance covers the amount. A sale offers up to two suggestions below the holding,
  // then the holding itself: with suggestions of 1, 5 and 10 and 8.125 held, these are 1, 5 and
  // 8.125.
  return (
    <Page
      title={text('header')}
      heading={text('question')}
      progress={0.5}
      action={{
        label: t('common.continue'),
        onPress: form.submit(({ amount }) => navigation.navigate(reviewRoute, { transaction: orderOf(amount) })),
      }}
    >
      <AmountField
        {...limits}
        {...field}
        autoFocus
        label={t(id === 'trading' ? 'products.investmentDetails.amount' : 'products.investmentDetails.ounces')}
        error={shortfall(field.value) || field.error}
        tip={isSell(type) ? undefined : t('products.investmentDetails.accountHolds', { balance })}
        suggestions={
          isSell(type) ? [...suggestions.filter((one) => one < available).slice(-2), available] : suggestions
        }
      />
      <ReviewList rows={priceRows(t, orderOf(field.value))} />
    </Page>
  )
}
