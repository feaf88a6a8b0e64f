import { useTranslation } from 'react-i18next'
import { Loaded, Page, ResultPage, Text } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Celebration } from '../components/Celebration'
import { useBirthdayProgram } from '../useBirthdayProgram'

export default function BirthdayWelcomeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.welcome')
  const { fullName = '' } = useSession().sessionInfo
  const { record, birthdayProgramRequest, dontShowBirthdayProgramInSession } = useBirthdayProgram()
  const hasEntered = useAppSelector((state) => state.birthday.submitDraw.response !== null)
  // A link can open this screen before the home has fetched the programme, or after this year's surprise has been used.
  useOnMount(() => (record && !hasEntered) || birthdayProgramRequest())
  if (!record) return <NoSurprise />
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
        onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW),
      }}
      secondary={{ label: text('buttonSecondary'), onPress: decline }}
    />
  )
}

/** Why the bank has no surprise for this customer. */
const reasons: Partial<Record<string, 'completed' | 'notEligible'>> = {
  E_BDAY_JOURNEY_COMPLETED: 'completed',
  E_BDAY_NOT_ELIGIBLE: 'notEligible',
  E_BDAY_NO_RECORD_EXIST: 'notEligible',
}

/** Shown until the bank has confirmed that there is a surprise. */
function NoSurprise() {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.birthdayProgram.welcome')
  const { birthday, birthdayProgramRequest } = useBirthdayProgram()
  const reason = reasons[birthday.error?.errorCode ?? '']
  if (!reason)
    return (
      <Page title={text('header')}>
        <Loaded state={{ error: birthday.error }} onRetry={birthdayProgramRequest}>
          {() => null}
        </Loaded>
      </Page>
    )
  return (
    <ResultPage
      variant="info"
      title={text(`${reason}.title`)}
      text={text(`${reason}.text`)}
      action={{ label: t('common.backToHome'), onPress: backToDashboard }}
    />
  )
}
