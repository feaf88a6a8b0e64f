import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, Page, successFloatingMessage } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_DOCUMENTS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useStoredRead } from '@/core/state/useStoredRead'
import { DocVaultTabs } from '@/core/utils/documents'
import { kycExpiry } from '@/features/customerStatus/state'
import { DocumentList, JointHolderDocumentList } from '../components/DocumentList'
import { documents } from '../state'

export default function ProfileDocumentsScreen({ navigation, route }: ScreenProps<typeof ROUTE_DOCUMENTS>) {
  const { selectedTab, showSuccessBanner, targetRoute } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const vault = useFreshRead(documents)
  const { isActionRestricted } = useEntitlement()
  const status = useStoredRead(kycExpiry, (state) => state.dashboard.kycStatus, {
    skip: isActionRestricted(ActionKeys.KYC_EXPIRESTATUS_VIEW),
  })
  // Until it is known, a document could be opened without the face check.
  const isAwaited = status.loading && !status.response

  useOnFocus(() => {
    if (!showSuccessBanner) return
    successFloatingMessage(dispatch, t('docVault.uploadSuccess.text', { document: showSuccessBanner }), true)
    navigation.setParams({ showSuccessBanner: undefined })
  })

  const header = { title: t('profile.tabs.documents.title'), onBack: targetRoute ? backToDashboard : undefined }
  const own = (
    <Loaded state={isAwaited ? { loading: true } : vault}>
      {(docsData) => <DocumentList docsData={docsData} enableEfr={status.response?.enableLiveness} />}
    </Loaded>
  )
  const jointHolders = vault.response?.jointCustomerDetails ?? []
  if (jointHolders.length === 0) return <Page {...header}>{own}</Page>
  return (
    <TabbedPage
      {...header}
      openTab={selectedTab === DocVaultTabs.JOINT ? 1 : 0}
      tabs={[
        { label: t('docVault.tabs.primary'), content: own },
        { label: t('docVault.tabs.joint'), content: <JointHolderDocumentList jointHolders={jointHolders} /> },
      ]}
    />
  )
}
