import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { EmptyIllustration } from '@/core/components/messages/illustrations'
import type { ROUTE_REQUEST_SERVICE_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToHelp } from '../../help/backToHelp'

export default function ServiceRequestErrorScreen({ route }: ScreenProps<typeof ROUTE_REQUEST_SERVICE_ERROR_SCREEN>) {
  const { errorVariant, title, errorTitle, description } = route.params.config
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      picture={errorVariant === 'EMPTY_PRODUCTS' ? <EmptyIllustration /> : undefined}
      header={<PageHeader title={title} />}
      title={errorTitle}
      text={description}
      action={{ label: t('global.contactForm.backToHelpScreen'), onPress: backToHelp }}
    />
  )
}
