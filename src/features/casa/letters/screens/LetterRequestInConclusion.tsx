import { Icon, Text } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_LETTER_REQUEST_SUCCESS } from '@/core/navigation/routeNames'
import { showUntraceable } from '@/core/state/showFailure'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { useAccountNames } from '../../shared/AccountSelectWithModal'
import { DeliveryAddressCard, InfoCard } from '../../shared/cards'
import { TYPES_OF_LETTERS } from '../../shared/casaConstants'
import { getDeliveryDate } from '../../shared/delivery'
import { showCasaError } from '../../shared/errorCodes'
import { useSaved } from '../../shared/useSaved'
import { letterRequest, PAPER_COPY_CHARGE } from '../state'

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

export default function LetterRequestInConclusion() {
  const first = useTexts('codes.casa.letterRequest.screen1')
  const text = useTexts('codes.casa.letterRequest.screen3')
  const { holeData: letter, secondHoleData } = useSaved((casa) => casa.letterRequestData)
  const { addresseeName, accountNo, debitAmountAccountNo, isReleationShipLevel } = secondHoleData
  const { paperCopy } = letter
  const ibanLetter = letter.selectedTypeOfLetter === TYPES_OF_LETTERS.IBAN
  const nameOf = useAccountNames()
  const described = (number: string) => ({ value: nameOf(number) ?? number, note: nameOf(number) && number })
  const { sendWithCode } = useOrderWithCode(letterRequest, {
    onSuccess: (receipt) =>
      finishJourney(ROUTE_CASA_LETTER_REQUEST_SUCCESS, {
        bookingDetails: { ...receipt, letter, deliveryDate: getDeliveryDate() },
      }),
    onError: showCasaError,
    onLost: showUntraceable,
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
          {
            label: text('about'),
            ...(isReleationShipLevel ? { value: first('relationGroup.actionLabel1') } : described(accountNo)),
          },
          { label: text('addressee'), value: addresseeName },
          {
            label: text('charge'),
            value: paperCopy ? getCurrencyFormattedString(PAPER_COPY_CHARGE, 'AED') : text('free'),
            strong: true,
          },
          { label: text('debitedAccount'), ...described(debitAmountAccountNo) },
        ],
      }}
      action={{ onPress: () => sendWithCode(order, { header: { headerText: first('header') } }) }}
    >
      {paperCopy ? <DeliveryAddressCard {...letter} /> : <EmailCard registerdMail={letter.registerdMail} />}
    </ReviewPage>
  )
}
