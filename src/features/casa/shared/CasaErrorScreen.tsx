import { ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { TasksIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney, goToTopOfStack } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC, ROUTE_CASA_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { errorDataOf } from './errorCodes'
import './texts'

export default function CasaErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ERROR_SCREEN>) {
  const text = useTexts('codes.casa')
  const { errorMessage, errorDetails, isInterestRateError, updateKyc } = route.params.errorData ?? errorDataOf('')
  useBackKey(goToTopOfStack)
  return (
    <ResultPage
      variant="error"
      title={errorMessage}
      text={errorDetails}
      action={{ label: text('common.casaPossibleErrorCodes.backToHomeScreen'), onPress: backToDashboard }}
      secondary={
        isInterestRateError
          ? { label: text('onboarding.errors.tryAgain'), onPress: () => navigation.goBack() }
          : undefined
      }
    >
      {updateKyc && (
        <ListRow
          icon={<TasksIcon />}
          title={text('products.basicSavingsAccount.screen2.updateKyc')}
          onPress={() => finishJourney(NAVIGATOR_KYC)}
        />
      )}
    </ResultPage>
  )
}
