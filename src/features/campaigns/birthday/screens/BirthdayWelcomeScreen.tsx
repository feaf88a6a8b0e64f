import { ResultPage, Text } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useSession } from '@/core/session/useSession'
import { Celebration } from '../components/Celebration'
import { useBirthdayProgram } from '../useBirthdayProgram'

export default function BirthdayWelcomeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.welcome')
  const { fullName = '' } = useSession().sessionInfo
  const { birthday, record, birthdayProgramRequest, dontShowBirthdayProgramInSession } = useBirthdayProgram()
  // A link leads here without the home having asked.
  useOnOpen(() => record || birthdayProgramRequest())
  const decline = () => {
    dontShowBirthdayProgramInSession()
    navigation.goBack()
  }
  return (
    <ResultPage
      header={<PageHeader title={text('header')} onBack={false} />}
      picture={<Celebration name="bday-welcome" share={0.6} />}
      title={
        <>
          {text('main')}
          {'\n'}
          <Text variant="heading2">{`${fullName.split(' ')[0]?.toUpperCase()}!!`}</Text>
        </>
      }
      text={text('title')}
      action={{
        label: text('button'),
        loading: birthday.loading,
        onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW),
      }}
      secondary={{ label: text('buttonSecondary'), onPress: decline }}
    />
  )
}
