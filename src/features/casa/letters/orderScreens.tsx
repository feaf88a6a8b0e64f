import { Icon, Text } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_LETTER_REQUEST_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { TYPES_OF_LETTERS } from '../casaConstants'
import { DeliveryAddressCard, InfoCard } from '../shared/cards'
import { getDeliveryDate } from '../shared/delivery'
import { showCasaError } from '../shared/errorCodes'
import { type LetterCode, letterRequest, PAPER_COPY_CHARGE } from './state'
import './texts'

function EmailCard({ registerdMail }: { registerdMail: string }) {
  const text = useTexts('codes.casa.common.components.emailCard')
  return (
    <InfoCard
      mark={
        <Icon>
          <MailIcon />
        </Icon>
      }
      title={text('middle')}
    >
      <Text>{registerdMail || text('unknown')}</Text>
      {!!registerdMail && (
        <Text grey variant="paragraph5">
          {text('constantMessage')}
        </Text>
      )}
    </InfoCard>
  )
}

export function LetterRequestInConclusion() {
  const first = useTexts('codes.casa.letterRequest.screen1')
  const text = useTexts('codes.casa.letterRequest.screen3')
  const { holeData: letter, secondHoleData } = useAppSelector((state) => state.casa.letterRequestData)
  const { addresseeName, accountNo, debitAmountAccountNo, isReleationShipLevel } = secondHoleData
  const { paperCopy } = letter
  const ibanLetter = letter.selectedTypeOfLetter === TYPES_OF_LETTERS.IBAN
  const { sendWithCode } = useOrderWithCode(letterRequest, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_LETTER_REQUEST_SUCCESS, {
        bookingDetails: { ...receipt, deliveryDate: getDeliveryDate() },
      }),
    onError: showCasaError,
  })
  const order = {
    ibanLetter,
    balanceLetter: !ibanLetter,
    paperCopy,
    singleAccount: !isReleationShipLevel,
    accountNumber: accountNo,
    toWhom: addresseeName,
    debitAmountAccountNo,
  }
  return (
    <ReviewPage
      progress={1}
      summary={{
        rows: [
          { label: text('letter'), value: first(`letterTypesList.actionLabel${ibanLetter ? 1 : 2}`) },
          { label: text('about'), value: isReleationShipLevel ? first('relationGroup.actionLabel1') : accountNo },
          { label: text('addressee'), value: addresseeName },
          {
            label: text('charge'),
            value: paperCopy ? getCurrencyFormattedString(PAPER_COPY_CHARGE, 'AED') : text('free'),
            strong: true,
          },
          { label: text('debitedAccount'), value: debitAmountAccountNo },
        ],
      }}
      action={{ onPress: () => sendWithCode(order, { header: { headerText: first('header') } }) }}
    >
      {paperCopy ? <DeliveryAddressCard {...letter} /> : <EmailCard registerdMail={letter.registerdMail} />}
    </ReviewPage>
  )
}

const resultKeys = {
  IBAN: ['ibanTitle', 'charge1Iban'],
  BALANCE: ['balanceTitle', 'charge1Balance'],
  REFERENCE: ['referenceTitle', 'charge1Ref'],
  CLEARANCE: ['noLoabilityTitle', 'charge1NoLoability'],
} as const satisfies Record<LetterCode, readonly string[]>

export function LetterRequestSuccess({ route }: ScreenProps<typeof ROUTE_CASA_LETTER_REQUEST_SUCCESS>) {
  const text = useTexts('codes.casa.letterRequest.screen4')
  const unknownMail = useTexts('codes.casa.common.components.emailCard')('unknown')
  const letter = useAppSelector((state) => state.casa.letterRequestData.holeData)
  const { transactionRefNo, deliveryDate = '' } = route.params.bookingDetails ?? {}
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
