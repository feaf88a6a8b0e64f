import { useTranslation } from 'react-i18next'
import { ErrorState, Page } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import {
  ROUTE_HELP_SCREEN,
  ROUTE_REQUEST_SERVICE_ERROR_SCREEN,
  type ROUTE_SERVICE_DETAILS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { backToHelp, lookInComplaints, withReference } from '../../help/backToHelp'
import { CreditLimitIncreaseForm } from '../components/CreditLimitIncreaseForm'
import { serviceErrorOf } from '../services'
import { SERVICE_REQUEST, submitServiceRequest } from '../state'

const getServicesTranslation = textsIn('global.contactForm.services')

export default function ServiceDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_SERVICE_DETAILS_SCREEN>) {
  const { service, evaluation, card } = route.params
  const { caseTypeCode, subCaseTypeCode } = service
  const { t } = useTranslation()
  const { send, waiting } = useOrder(submitServiceRequest, {
    onSuccess: ({ crmCaseReference, slaValue }) =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('global.contactForm.success.heading'),
        subHeading: withReference(
          crmCaseReference?.caseRefNo,
          slaValue
            ? getServicesTranslation('general.successDetails', { count: slaValue })
            : getServicesTranslation('general.follow'),
        ),
        btnText: t('global.contactForm.services.general.back'),
        navTo: ROUTE_HELP_SCREEN,
      }),
    onError: (error, { tell }) => {
      const config = serviceErrorOf(error, service)
      return config ? navigation.navigate(ROUTE_REQUEST_SERVICE_ERROR_SCREEN, { config }) : tell()
    },
    lost: lookInComplaints(),
  })
  return (
    <Page title={service.description} onExit={backToHelp}>
      {subCaseTypeCode === SERVICE_REQUEST.CREDIT_LIMIT_INCREASE ? (
        <CreditLimitIncreaseForm
          details={evaluation.details}
          chosen={card}
          waiting={waiting}
          onSubmit={(body) => send({ caseTypeCode, subCaseTypeCode, ...body })}
        />
      ) : (
        <ErrorState onRetry={navigation.goBack} />
      )}
    </Page>
  )
}
