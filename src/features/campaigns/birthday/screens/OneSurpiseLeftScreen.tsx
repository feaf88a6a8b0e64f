import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Celebration } from '../components/Celebration'

export default function OneSurpiseLeftScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.oneSurpiseLeft')
  // Without a voucher, the draw is the customer's first surprise.
  const hasCoupon = useAppSelector((state) => state.birthday.issueCoupon.response !== null)
  return (
    <ResultPage
      header={<PageHeader title={text(hasCoupon ? 'headerElite' : 'headerNonElite')} onBack={false} />}
      picture={<Celebration name="parachute-gift" loop={false} />}
      title={text(hasCoupon ? 'titleElite' : 'titleNonElite')}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE) }}
    />
  )
}
