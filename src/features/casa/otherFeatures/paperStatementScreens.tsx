import { useState } from 'react'
import { Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST,
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS,
  ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { useParty } from '../shared/AccountSelectWithModal'
import { DeliveryAddressCard } from '../shared/cards'
import { contactOf, getDeliveryDate } from '../shared/delivery'
import { showCasaError } from '../shared/errorCodes'
import { customerDetails } from '../shared/state'
import { getStatementDateRange, StatementPeriod } from './orderRules'
import { requestPaperStatements } from './state'
import './texts'

const periods = Object.keys(StatementPeriod) as StatementPeriod[]

export function PaperStatementsRequestScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_PAPER_STATEMENTS_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.paperStatement.request')
  const { accountNumber = '' } = route.params.productDetails ?? {}
  const details = useRead(customerDetails)
  const [period, setPeriod] = useState<StatementPeriod>()
  const goOn = () => {
    if (!period) return
    const { fromDateValue: fromDate, toDateValue: toDate } = getStatementDateRange(period)
    navigation.navigate(ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST, {
      requestDetails: { ...contactOf(details.response), accountNumber, fromDate, toDate },
    })
  }
  return (
    <Page
      title={text('heading')}
      progress={0.5}
      heading={text('title')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !period || details.loading }}
    >
      <RadioField
        options={periods.map((value) => ({ value, label: text(`periods.${value}`) }))}
        value={period}
        onChange={setPeriod}
      />
    </Page>
  )
}

export function PaperStatementsSubmitScreen({ route }: ScreenProps<typeof ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.paperStatement.submit')
  const { accountNumber, fromDate, toDate, ...contact } = route.params.requestDetails
  const account = useParty(accountNumber, text('account'))
  const deliveryDate = getDeliveryDate()
  const { send, waiting } = useOrder(requestPaperStatements, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_PAPER_STATEMENTS_REQUEST_SUCCESS, {
        bookingDetails: { ...receipt, ...contact, deliveryDate },
      }),
    onError: showCasaError,
  })
  return (
    <ReviewPage
      progress={1}
      summary={{
        from: account,
        rows: [
          { label: text('from'), value: getFormattedDate(fromDate) },
          { label: text('to'), value: getFormattedDate(toDate) },
          { label: text('delivery'), value: deliveryDate },
        ],
      }}
      action={{ onPress: () => send({ accountNumber, fromDate, toDate }), loading: waiting }}
    >
      <DeliveryAddressCard {...contact} />
    </ReviewPage>
  )
}
