import { useState } from 'react'
import { InfoMessageRow, Page, TextField } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Summary } from '@/core/journey/summary'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { AccountSelectWithModal, LowBalanceNote, useAccountChoice, useParty } from '../shared/AccountSelectWithModal'
import { showCasaError } from '../shared/errorCodes'
import { useSegment } from '../shared/segment'
import type { Receipt } from '../shared/state'
import { RenderTAndC, RenderVTCTAndC } from '../shared/termsLinks'
import { CERTIFICATE_PRICE, createVM, encashVM, valueOf } from './state'
import './texts'
import '../shared/texts'

const CURRENCY = 'AED'
const MOST_AT_ONCE = 500

const useErrandTexts = (isEncashJourney?: boolean) =>
  useTexts(`codes.casa.tavrinor.${isEncashJourney ? 'encashment' : 'bookcertificate'}`)

export function TavrinorBookCertificateScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE>) {
  const { encashItemData: group } = route.params
  const text = useErrandTexts(Boolean(group))
  const common = useTexts('codes.casa.common')
  const { segment } = useSegment()
  const most = group ? Number(group.noOfCertificates) : MOST_AT_ONCE
  const [count, setCount] = useState(String(group ? most : 1))
  const [isAgreed, setIsAgreed] = useState(Boolean(group))
  const { account, chooser } = useAccountChoice({ dealCurrency: CURRENCY, suggested: true })
  const noOfCertificates = Number(count)
  const isCounted = noOfCertificates >= 1 && noOfCertificates <= most
  const price = group ? valueOf(group) / most : CERTIFICATE_PRICE
  const amount = isCounted ? Number((noOfCertificates * price).toFixed(2)) : 0
  const isLow = !group && Number(account?.availableBalance) < amount
  const goOn = () =>
    account &&
    navigation.navigate(ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE, {
      encashItemData: group,
      noOfCertificates,
      amount,
      accountNumber: account.accountNo,
    })
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      action={{ label: text('next'), onPress: goOn, disabled: !isCounted || !account || isLow || !isAgreed }}
    >
      <TextField
        label={text('count')}
        keyboardType="number-pad"
        maxLength={4}
        value={count}
        onChangeText={(typed) => setCount(digitsOf(typed))}
        error={!isCounted && text('countError', { most })}
      />
      <ReviewList
        rows={[
          { label: text('price'), value: getCurrencyFormattedString(price, CURRENCY) },
          { label: text('total'), value: getCurrencyFormattedString(amount, CURRENCY), strong: true },
        ]}
      />
      <AccountSelectWithModal {...chooser} headingText={text('account')} needs={group ? undefined : amount} />
      {isLow && <LowBalanceNote amount={amount} currency={CURRENCY} />}
      {!group && (
        <ConsentLine
          value={isAgreed}
          onChange={setIsAgreed}
          text={common('vtcConsentCheckBoxText')}
          links={{ terms: RenderVTCTAndC(segment) || RenderTAndC(segment) }}
        />
      )}
    </Page>
  )
}

export function TavrinorBookingInConclusionScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE>) {
  const { encashItemData: group, ...order } = route.params
  const isEncashJourney = Boolean(group)
  const text = useErrandTexts(isEncashJourney)
  const party = useParty(order.accountNumber)
  const summary: Summary = {
    amount: order.amount,
    currency: CURRENCY,
    [group ? 'to' : 'from']: party,
    rows: [{ label: text('count'), value: order.noOfCertificates }],
  }
  const handlers = {
    onSuccess: (receipt: Receipt) =>
      finishJourney(ROUTE_CASA_TAVRINOR_SUCCESS, { ...receipt, isEncashJourney, summary }),
    onError: showCasaError,
  }
  const booking = useOrderWithCode(createVM, handlers)
  const encashment = useOrder(encashVM, handlers)
  const confirm = () =>
    group
      ? encashment.send({ ...order, certificateStartNum: group.certificateStartNum })
      : booking.sendWithCode(order, { header: { headerText: text('heading') } })
  return (
    <ReviewPage
      summary={{ ...summary, caption: text('total') }}
      action={{ onPress: confirm, loading: encashment.waiting }}
    >
      <InfoMessageRow infoMessage={text('note')} />
    </ReviewPage>
  )
}

export function TavrinorSuccessScreen({ route }: ScreenProps<typeof ROUTE_CASA_TAVRINOR_SUCCESS>) {
  const { isEncashJourney, summary, transactionRefNo } = route.params
  const text = useErrandTexts(isEncashJourney)
  return (
    <ReceiptPage
      title={text('success')}
      summary={summary}
      reference={transactionRefNo}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    />
  )
}
