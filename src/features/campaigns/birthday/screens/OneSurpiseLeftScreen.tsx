import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Celebration } from '../components/Celebration'
import { useBirthdayProgram } from '../useBirthdayProgram'

export default function OneSurpiseLeftScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.oneSurpiseLeft')
  const { isElite } = useBirthdayProgram()
  return (
    <ResultPage
      header={<PageHeader title={text(isElite ? 'headerElite' : 'headerNonElite')} onBack={false} />}
      picture={<Celebration name="parachute-gift" loop={false} />}
      title={text(isElite ? 'titleElite' : 'titleNonElite')}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE) }}
    />
  )
}
