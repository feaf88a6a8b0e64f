/*
 * Shows a failed casa order with its texts and the ways onward. The data comes from the route,
 * usually as built in errorCodes, and its flags decide between going back to the step and leaving
 * the journey. A KYC refusal adds a row that leads to the KYC journey, and contact details appear
 * when neither a retry nor that row is offered.
 */
import { ContactUs, ContactUsTypes, ListRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { TasksIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney, goToTopOfStack } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC, ROUTE_CASA_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { errorDataOf } from '../errorCodes'

export default function CasaErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ERROR_SCREEN>) {
  const text = useTexts('codes.casa')
  // The fallback leaves canTryAgain and buttonLabel unset, so the default label applies.
  const errorData = route.params.errorData ?? errorDataOf('')
  const { errorMessage, errorDetails, moreErrorDetails, buttonLabel, onClick = backToDashboard, updateKyc } = errorData
  const { isInterestRateError, canTryAgain, showSecondaryButton = true, secondaryButtonLabel } = errorData
  const back = { label: secondaryButtonLabel || text('onboarding.errors.tryAgain'), onPress: () => navigation.goBack() }
  const onward = { label: buttonLabel || text('common.casaPossibleErrorCodes.backToHomeScreen'), onPress: onClick }
  // When a retry is possible it takes the main button and the way home moves to the second one.
  // Passing showSecondaryButton as false removes the retry, not the way home.
  const canRetry = (isInterestRateError || canTryAgain) && showSecondaryButton
  useBackKey(goToTopOfStack)
  return (
    <ResultPage
      variant="error"
      title={errorMessage}
      text={[errorDetails, moreErrorDetails].filter(Boolean).join('\n\n')}
      action={canRetry ? back : onward}
      secondary={canRetry && onward}
    >
      {updateKyc && (
        <ListRow
          icon={<TasksIcon />}
          title={text('products.basicSavingsAccount.screen2.updateKyc')}
          onPress={() => finishJourney(NAVIGATOR_KYC)}
        />
      )}
      {!canRetry && !updateKyc && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
    </ResultPage>
  )
}
