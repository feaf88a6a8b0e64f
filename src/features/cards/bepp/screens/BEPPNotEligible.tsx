import { ResultPage } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '../../shared/card'
import { CardIllustration } from '../../shared/pictures'
import { LEAST_TO_CONVERT } from '../state'

export default function BEPPNotEligible({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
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
