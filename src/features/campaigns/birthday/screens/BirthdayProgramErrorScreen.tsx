import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function BirthdayProgramErrorScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN>) {
  const text = useTexts('codes.oza.birthdayProgram.error.genericError')
  const retry = () => {
    navigation.goBack()
    route.params.onPress?.()
  }
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={text('header')} onBack={false} />}
      title={text('title')}
      text={text('desc')}
      action={{ label: text('buttonLabel'), onPress: retry }}
      secondary={{ label: text('secondaryButtonLabel'), onPress: backToDashboard }}
    />
  )
}
