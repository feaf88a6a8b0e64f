import { useState } from 'react'
import { InfoMessageRow, Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_CHEQUE_BOOK_REQUEST, ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { DeliveryAddressCard } from '../../shared/cards'
import { contactOf } from '../../shared/delivery'
import { customerDetails } from '../../shared/state'
import { leavesOf } from '../orderRules'

export default function ChequeBookRequestScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_CHEQUE_BOOK_REQUEST>) {
  const text = useTexts('codes.casa.otherFeatures.chequebook.chequebookRequest')
  const { accountNumber = '', creationDate } = route.params.productDetails
  const details = useRead(customerDetails)
  const [noOfChequebooks, setNoOfChequebooks] = useState(0)
  const contact = contactOf(details.response)
  const goOn = () =>
    navigation.navigate(ROUTE_CASA_SUBMIT_CHEQUE_BOOK_REQUEST, {
      requestDetails: { ...contact, accountNumber, noOfChequebooks, noOfLeaves: leavesOf(creationDate) },
    })
  return (
    <Page
      title={text('heading')}
      progress={0.3}
      heading={text('title')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !noOfChequebooks || details.loading }}
    >
      <RadioField
        options={[1, 2].map((value) => ({ value, label: text('books', { count: value }) }))}
        value={noOfChequebooks}
        onChange={setNoOfChequebooks}
      />
      <InfoMessageRow infoMessage={text('messageThreshold')} />
      {!details.loading && <DeliveryAddressCard {...contact} />}
    </Page>
  )
}
