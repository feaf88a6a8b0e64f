import { useState } from 'react'
import { InfoMessageRow, Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT,
  ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { AccountSelectWithModal, useAccountChoice, useParty } from '../shared/AccountSelectWithModal'
import { showCasaError } from '../shared/errorCodes'
import { useSegment } from '../shared/segment'
import { depositRows } from './depositRows'
import { balanceOf, MINIMUM_AMOUNTS } from './depositRules'
import { redeemDeposit, type Redemption } from './state'
import { UnidentifiedDeposit } from './UnidentifiedDeposit'
import './texts'

export function RedeemDepositScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT>) {
  const text = useTexts('codes.casa.deposits.redeemDeposit.screen1')
  const { productDetails = {} } = route.params
  const { dealReferenceNumber: dealReference, depositCurrency: currency = 'AED', creditAccount } = productDetails
  const currentBalance = balanceOf(productDetails)
  const [redemptionMode, setRedemptionMode] = useState<Redemption['redemptionMode']>('FULL')
  const [part, setPart] = useState('')
  const { account, chooser } = useAccountChoice({ dealCurrency: currency, suggested: creditAccount })
  // What stays must still be enough for a deposit.
  const limits = { currency, max: Number(currentBalance) - (MINIMUM_AMOUNTS[currency] ?? 0) }
  const isPartial = redemptionMode === 'PARTIAL'
  const amount = Number(isPartial ? part : currentBalance)
  const goOn = () => {
    if (account && dealReference)
      navigation.navigate(ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION, {
        productDetails,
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
        label: text('next'),
        onPress: goOn,
        disabled: !account || !amount || (isPartial && Boolean(amountProblem(part, limits))),
      }}
    >
      <ReviewList rows={depositRows(text, productDetails)} />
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

export function RedeemDepositInConclusionScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_IN_CONCLUSION>) {
  const text = useTexts('codes.casa.deposits.redeemDeposit.screen2')
  const { productDetails = {}, ...redemption } = route.params
  const { isIslamic } = useSegment()
  const to = useParty(redemption.liqudationAccount, text('transferTo'))
  const { send, waiting } = useOrder(redeemDeposit, {
    onSuccess: (receipt) => finishJourney(ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS, receipt),
    onError: showCasaError,
  })
  return (
    <ReviewPage
      title={text('heading')}
      summary={{
        caption: text('youAreRedeeming'),
        amount: redemption.amount,
        currency: productDetails.depositCurrency,
        to,
        rows: depositRows(text, productDetails),
      }}
      action={{ label: text('redeemDeposit'), onPress: () => send(redemption), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text(isIslamic ? 'earlyIslamic' : 'early')} />
    </ReviewPage>
  )
}

export function RedeemDepositSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_REDEEM_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.redeemDeposit.redeemSuccess')
  return (
    <ReceiptPage
      title={text('successMessage')}
      reference={route.params.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    />
  )
}
