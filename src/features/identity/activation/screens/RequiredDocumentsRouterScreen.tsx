import { useTranslation } from 'react-i18next'
import { Loaded, Page } from '@/core/components'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { requiredDocuments } from '@/features/customerStatus/state'
import { NavigateToRequiredDocuments } from '../requiredDocuments'

export default function RequiredDocumentsRouterScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const status = useRead(requiredDocuments, undefined, {
    onSuccess: (owed) => navigation.replace(NavigateToRequiredDocuments(owed) ?? ROUTE_DASHBOARD),
  })
  return (
    <Page title={t('codes.oza.efrOnboarding.documents.capture_eid.account_activate')}>
      <Loaded state={status}>{() => null}</Loaded>
    </Page>
  )
}
