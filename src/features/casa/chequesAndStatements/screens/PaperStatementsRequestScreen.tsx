import { useState } from 'react'
import { Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_PAPER_STATEMENTS_REQUEST,
  ROUTE_CASA_SUBMIT_PAPER_STATEMENTS_REQUEST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { contactOf } from '../../shared/delivery'
import { customerDetails } from '../../shared/state'
import { getStatementDateRange, StatementPeriod } from '../orderRules'

const periods = Object.keys(StatementPeriod) as StatementPeriod[]

export default function PaperStatementsRequestScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_PAPER_STATEMENTS_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.paperStatement.request')
  const { accountNumber = '' } = route.params.productDetails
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
