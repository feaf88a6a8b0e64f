import { ResultPage } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { type ROUTE_CARD_BEPP_BOOKING_SUCCESS, ROUTE_CARD_BEPP_TRANSACTION_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate, readDate } from '@/core/utils/dates'
import { fetchSupLimit } from '../../control/state'
import { calculateDealAmount } from '@/features/products/instalments/dealAmounts'
import { aed } from '../../shared/card'
import { useCardTexts } from '../../shared/hooks'
import { Failed } from '../../shared/Outcome'
import { CardIllustration } from '../../shared/pictures'
import { LEAST_TO_CONVERT } from '../state'
import '../texts'

const section = 'creditCards.bepp'

export function BEPPSuccess({ route }: ScreenProps<typeof ROUTE_CARD_BEPP_BOOKING_SUCCESS>) {
  const text = useCardTexts(section)
  const { beppAmount, repaymentItem, creditCard } = route.params.beppParams
  const details = useRead(fetchSupLimit, { cardNumber: creditCard.encryptedCardNumber ?? '' })
  const billed = details.response?.lastBillingDate
  const undated = details.loading ? '…' : text('successStatement3')
  const rows = [
    {
      label: text('monthlyInstalmentLabel'),
      value: aed(calculateDealAmount(beppAmount, repaymentItem).EMI),
      strong: true,
    },
    {
      label: text('firstInstalment'),
      value: billed ? getFormattedDate(readDate(billed).add(1, 'month')) : undated,
    },
  ]
  return (
    <ReceiptPage
      title={text('successTitle')}
      text={text('successDesc')}
      reference={route.params.referenceNo}
      summary={{ amount: beppAmount, currency: 'AED', rows }}
      doneLabel={text('failMainBtn')}
      onDone={backToDashboard}
    />
  )
}

export function BEPPFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      title={text('failTitle')}
      text={text('failDesc')}
      secondary={{ label: text('failMainBtn'), onPress: backToDashboard }}
      action={{
        label: text('failSecondaryBtn'),
        onPress: () => navigation.navigate(ROUTE_CARD_BEPP_TRANSACTION_DETAILS),
      }}
    />
  )
}

export function BEPPNotEligible({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <ResultPage
      header={<PageHeader title={text('journeyTitle')} />}
      picture={<CardIllustration sign={<CalendarIcon />} />}
      title={text('noEligibleTitle')}
      text={text('noEligibleDesc', { amount: aed(LEAST_TO_CONVERT) })}
      action={{ label: text('okBtn'), onPress: () => navigation.goBack() }}
    />
  )
}
