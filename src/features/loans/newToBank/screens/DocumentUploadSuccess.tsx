import { ResultPage } from '@/core/components'
import { LockIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { ROUTE_LOANS_CREATE_USERNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionCard } from '../../shared/pieces'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function DocumentUploadSuccess({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const label = lt('actions.createCredentials')
  return (
    <ResultPage
      header={<PageHeader title={lt('uploadDocuments.success.screenTitle')} onBack={false} />}
      title={lt('uploadDocuments.success.title')}
      text={lt('uploadDocuments.success.description')}
      action={{ label, onPress: () => navigation.navigate(ROUTE_LOANS_CREATE_USERNAME) }}
    >
      <ActionCard icon={<LockIcon />} title={label} text={lt('uploadDocuments.success.signIn')} />
    </ResultPage>
  )
}
