import { ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { GiftIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { dayInWords } from '@/core/utils/dates'
import { Celebration } from '../components/Celebration'

export default function BirthdayProgramLastScreen({
  route,
}: ScreenProps<typeof ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN>) {
  const text = useTexts('codes.oza.birthdayProgram.finalScreen')
  const drawDate = dayInWords(route.params.drawDate)
  useBackKey(backToDashboard)
  return (
    <ResultPage
      picture={<Celebration name="success-dance" />}
      title={text('header')}
      text={drawDate && text('title', { drawDate })}
      action={{ label: text('button'), onPress: backToDashboard }}
    >
      <ListRow icon={<GiftIcon />} title={text('step.1')} text={route.params.gift} />
    </ResultPage>
  )
}
