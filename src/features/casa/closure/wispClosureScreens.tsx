import { useState } from 'react'
import { Page, SelectField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT,
  ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW,
  ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { AccountSelectWithModal, useAccountChoice, useParty } from '../shared/AccountSelectWithModal'
import { useConsents } from '../shared/consents'
import { showCasaError } from '../shared/errorCodes'
import { RenderTAndC } from '../shared/termsLinks'
import { CloseWispSaverReasonsList } from './reasons'
import { closeWispSaverAccount } from './state'
import './texts'

export function ReasonOfClosure({ navigation, route }: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT>) {
  const text = useTexts('codes.casa.closeWispSaver.screen1')
  const { accountNumber: wispSaverAccountNumber = '', availableBalance: balance } = route.params.productDetails ?? {}
  const reasons = CloseWispSaverReasonsList(text)
  const [reasonValue, setReasonValue] = useState('')
  const { account, chooser } = useAccountChoice({ dealCurrency: 'AED', except: wispSaverAccountNumber })
  const { isGiven, boxes } = useConsents({ terms: RenderTAndC })
  const goOn = () => {
    const reasonTitle = reasons.find(({ value }) => value === reasonValue)?.label
    if (account)
      navigation.navigate(ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW, {
        reasonValue,
        reasonTitle,
        accountNumber: account.accountNo,
        wispSaverAccountNumber,
        balance,
      })
  }
  return (
    <Page
      title={text('header')}
      heading={text('subHeading')}
      intro={text('whatIsTheReason')}
      footer={boxes}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isGiven || !reasonValue || !account }}
    >
      <SelectField label={text('reasons.modalTitle')} options={reasons} value={reasonValue} onChange={setReasonValue} />
      <AccountSelectWithModal {...chooser} headingText={text('transfering')} />
    </Page>
  )
}

export function WispSaverClosureReview({ route }: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW>) {
  const text = useTexts('codes.casa.closeWispSaver.screen2')
  const { reasonValue, reasonTitle, accountNumber, wispSaverAccountNumber, balance } = route.params
  const from = useParty(wispSaverAccountNumber)
  const to = useParty(accountNumber, text('transferTo'))
  const { send, waiting } = useOrder(closeWispSaverAccount, {
    onSuccess: (accountDetails) => finishJourney(ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS, { accountDetails }),
    onError: showCasaError,
  })
  return (
    <ReviewPage
      title={text('header')}
      summary={{
        caption: text('subHeading'),
        amount: balance,
        currency: 'AED',
        from,
        to,
        rows: [{ label: text('reasonOfClosure'), value: reasonTitle }],
      }}
      action={{
        label: text('buttonLabel'),
        onPress: () => send({ accountNumber, reasonCode: reasonValue, wispSaverAccountNumber }),
        loading: waiting,
      }}
    />
  )
}

export function WispSaverClosureSuccess({ route }: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS>) {
  const text = useTexts('codes.casa.closeWispSaver.screen3')
  return (
    <ReceiptPage
      title={text('successMessage')}
      text={text('moreSuccessDetails')}
      reference={route.params.accountDetails?.transactionRefNo}
      referenceLabel={text('refNo')}
      doneLabel={text('buttonLabel')}
      onDone={backToDashboard}
    />
  )
}
