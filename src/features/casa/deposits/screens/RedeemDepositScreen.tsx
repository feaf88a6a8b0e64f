import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { ReviewList } from '@/core/journey/ReviewList'
import { amountProblem } from '@/core/journey/amountRules'
import {
  ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT,
  ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { UnidentifiedDeposit } from '../components/UnidentifiedDeposit'
import { depositRows } from '../depositRows'
import { MINIMUM_AMOUNTS } from '../depositRules'
import type { Redemption } from '../state'
import { useDeposit } from '../useDeposit'

export default function RedeemDepositScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT>) {
  const { t } = useTranslation()
  const text = useTexts('codes.casa.deposits.redeemDeposit.screen1')
  const { deposit } = useDeposit(route.params.productDetails)
  const {
    dealReferenceNumber: dealReference,
    depositCurrency: currency = 'AED',
    creditAccount,
    currentBalance,
  } = deposit
  const [redemptionMode, setRedemptionMode] = useState<Redemption['redemptionMode']>('FULL')
  const [part, setPart] = useState('')
  const { account, chooser } = useAccountChoice({ dealCurrency: currency, suggested: creditAccount })
  // A partial redemption must leave the minimum amount of a deposit.
  const limits = { currency, max: Number(currentBalance) - (MINIMUM_AMOUNTS[currency] ?? 0) }
  const isPartial = redemptionMode === 'PARTIAL'
  const amount = Number(isPartial ? part : currentBalance)
  const goOn = () => {
    if (account && dealReference)
      navigation.navigate(ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION, {
        productDetails: deposit,
        dealReference,
        amount,
        redemptionMode,
        liqudationAccount: account.accountNo,
      })
  }
  if (!dealReference) return <UnidentifiedDeposit title={text('redeemDepositHeader')} />
  return (
    <Page
      title={text('redeemDepositHeader')}
      action={{
        label: t('common.continue'),
        onPress: goOn,
        disabled: !account || !amount || (isPartial && Boolean(amountProblem(part, limits))),
      }}
    >
      <ReviewList rows={depositRows(text, deposit)} />
      {limits.max > 0 && (
        <RadioField
          label={text('howMuch')}
          options={(['FULL', 'PARTIAL'] as const).map((value) => ({ value, label: text(value) }))}
          value={redemptionMode}
          onChange={setRedemptionMode}
        />
      )}
      {isPartial && <AmountField {...limits} value={part} onChangeText={setPart} />}
      <AccountSelectWithModal {...chooser} headingText={text('transferTo')} />
    </Page>
  )
}
