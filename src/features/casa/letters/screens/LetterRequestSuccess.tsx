import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CASA_LETTER_REQUEST_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { DeliveryAddressCard } from '../../shared/cards'
import { type LetterCode, PAPER_COPY_CHARGE } from '../state'

const resultKeys = {
  IBAN: ['ibanTitle', 'charge1Iban'],
  BALANCE: ['balanceTitle', 'charge1Balance'],
  REFERENCE: ['referenceTitle', 'charge1Ref'],
  CLEARANCE: ['noLoabilityTitle', 'charge1NoLoability'],
} as const satisfies Record<LetterCode, readonly string[]>

export default function LetterRequestSuccess({ route }: ScreenProps<typeof ROUTE_CASA_LETTER_REQUEST_SUCCESS>) {
  const text = useTexts('codes.casa.letterRequest.screen4')
  const unknownMail = useTexts('codes.casa.common.components.emailCard')('unknown')
  const { transactionRefNo, letter, deliveryDate } = route.params.bookingDetails
  const [title, charged] = resultKeys[letter.selectedTypeOfLetter]
  const charge = getCurrencyFormattedString(PAPER_COPY_CHARGE, 'AED')
  return (
    <ReceiptPage
      title={text(title)}
      text={
        letter.paperCopy
          ? text(charged, { charge }) + deliveryDate
          : `${text(`soft.${title}`)}\n${letter.registerdMail || unknownMail}`
      }
      reference={transactionRefNo}
      referenceLabel={text('referenceNo')}
      doneLabel={text('backToDashboard')}
      onDone={backToDashboard}
    >
      {letter.paperCopy && <DeliveryAddressCard {...letter} />}
    </ReceiptPage>
  )
}
