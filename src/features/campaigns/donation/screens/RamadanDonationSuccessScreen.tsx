import { ResultPage, TextBold } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_RAMADAN_DONATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { shareMessage } from '@/core/platform/share'
import { shareTextOf } from '../amounts'

export default function RamadanDonationSuccessScreen({ route }: ScreenProps<typeof ROUTE_RAMADAN_DONATION_SUCCESS>) {
  const { debitAmount = '' } = route.params
  const text = useTexts('codes.oza.ramadanDonation.success')
  useBackKey(backToDashboard)
  return (
    <ResultPage
      title={text('title')}
      text={text('message')}
      action={{ label: text('primaryCta'), onPress: () => shareMessage(shareTextOf(debitAmount)) }}
      secondary={{ label: text('secondaryCta'), onPress: backToDashboard }}
    >
      <TextBold
        align="center"
        variant="paragraph4"
        boldVariant="caption1"
        text={text('message2', { amount: debitAmount })}
      />
    </ResultPage>
  )
}
