import { useState } from 'react'
import { InfoMessageRow, Page, SelectField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT,
  ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_AMEND_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { AccountSelectWithModal, useAccountChoice } from '../shared/AccountSelectWithModal'
import { useConsents } from '../shared/consents'
import { useSegment } from '../shared/segment'
import { RenderDepositTAndC } from '../shared/termsLinks'
import { dateRows } from './depositRows'
import { AMEND_OPTIONS_CODES, balanceOf } from './depositRules'
import { amendDeposit } from './state'
import { UnidentifiedDeposit } from './UnidentifiedDeposit'
import './texts'

/** The second wording speaks of profit in place of interest. */
function useAmendOptions() {
  const text = useTexts('codes.casa.deposits.amendDeposit.options')
  const { isIslamic } = useSegment()
  return AMEND_OPTIONS_CODES.map((value: string, at) => ({
    value,
    label: text(`${isIslamic ? 'benefitArabic' : 'benefit'}${at + 1}`),
  }))
}

export function AmendDepositScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT>) {
  const text = useTexts('codes.casa.deposits.amendDeposit.screen1')
  const { productDetails = {} } = route.params
  const { depositAcctNo: fdAccountNumber, depositCurrency, creditAccount } = productDetails
  const options = useAmendOptions()
  const [rollOverType, setRollOverType] = useState('')
  const { account, chooser } = useAccountChoice({ dealCurrency: depositCurrency, suggested: creditAccount })
  const goOn = () => {
    if (account && fdAccountNumber)
      navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION, {
        productDetails,
        fdAccountNumber,
        payoutAccountNumber: account.accountNo,
        rollOverType,
      })
  }
  if (!fdAccountNumber) return <UnidentifiedDeposit title={text('amendDepositHeader')} />
  return (
    <Page
      title={text('amendDepositHeader')}
      action={{ label: text('next'), onPress: goOn, disabled: !account || !rollOverType }}
    >
      <ReviewList rows={dateRows(text, productDetails)} />
      <SelectField
        label={text('maturityInstructions')}
        options={options}
        value={rollOverType}
        onChange={setRollOverType}
      />
      <AccountSelectWithModal {...chooser} headingText={text('transferTo')} />
    </Page>
  )
}

export function AmendDepositInConclusionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION>) {
  const text = useTexts('codes.casa.deposits.amendDeposit.screen2')
  const { productDetails = {}, ...amendment } = route.params
  const selectedValue = useAmendOptions().find(({ value }) => value === amendment.rollOverType)
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC })
  const { send, waiting } = useOrder(amendDeposit, {
    onSuccess: (receipt) => finishJourney(ROUTE_CASA_DEPOSITS_AMEND_SUCCESS, receipt),
    onError: () => navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_SUCCESS, { error: true }),
  })
  return (
    <ReviewPage
      title={text('amendmentDetails')}
      summary={{
        caption: text('youAreAmendingFixedDeposit'),
        amount: balanceOf(productDetails),
        currency: productDetails.depositCurrency,
        rows: [
          { label: text('newMaturityInstructions'), value: selectedValue?.label },
          { label: text('transferTo'), value: text('accountNo', { accountNo: amendment.payoutAccountNumber }) },
          ...dateRows(text, productDetails),
        ],
      }}
      footer={boxes}
      action={{ label: text('amendDeposit'), onPress: () => send(amendment), disabled: !isGiven, loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('effectiveFromTheDepositMaturity')} />
    </ReviewPage>
  )
}

export function AmendDepositResultScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_SUCCESS>) {
  const text = useTexts('codes.casa.deposits.amendDeposit.screen3')
  const { error, transactionRefNo } = route.params
  if (error)
    return (
      <ReceiptPage
        variant="error"
        title={text('somethingWentWrong')}
        text={text('errorDesc')}
        doneLabel={text('tryAgain')}
        onDone={() => navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT)}
        onBack={backToDashboard}
        secondary={{ label: text('backDeposits'), onPress: backToDashboard }}
      />
    )
  return (
    <ReceiptPage
      title={text('depositHasBeenAmended')}
      text={text('successDesc')}
      reference={transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('backDeposits')}
      onDone={backToDashboard}
    />
  )
}
