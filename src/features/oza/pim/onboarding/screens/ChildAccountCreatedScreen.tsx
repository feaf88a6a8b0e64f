import { useTranslation } from 'react-i18next'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { ListRow, Section } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useBlockLeaving } from '@/core/navigation/leaveGuard'
import { useOnMount } from '@/core/navigation/useOnMount'
import { formatIban } from '@/core/utils/masks'
import { isOzaApp } from '@/core/utils/segments'
import { getDocsToShow } from '@/features/identity/shared/documents'
import { getCustomerName } from '@/features/products/shared/productUtilities'
import { PimAdjustEventCodes, PimAdjustEventNames, usePimOnboardingAnalytics } from '../analytics'

export default function ChildAccountCreatedScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED>) {
  const { name, username, account } = route.params
  useBlockLeaving(true)
  const { openAccountSuccess } = usePimOnboardingAnalytics()
  const { fireAdjustEvent } = useAnalytics()
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.accountOpened', { name: getCustomerName(name) })
  const documents = getDocsToShow(account?.efrJourneyFlow)
  useOnMount(() => {
    openAccountSuccess()
    const adjustEventName = isOzaApp() ? PimAdjustEventNames.PIM_Final_Success : PimAdjustEventNames.VPIM_Final_Success
    fireAdjustEvent({ adjustEventName, adjustEventCode: PimAdjustEventCodes[adjustEventName] })
  })
  const rows = [
    { label: text('username'), value: username },
    { label: t('common.accountNumber'), value: account?.accountNo },
    { label: t('common.iban'), value: formatIban(account?.iban) },
  ]
  return (
    <ReceiptPage title={text('title')} text={text('message')} summary={{ rows }} onDone={backToDashboard}>
      {documents.length > 0 && (
        <Section title={text('docsRequired.title')} gap="none">
          {documents.map((name) => (
            <ListRow
              key={name}
              icon={<DocumentIcon />}
              title={text(`docsRequired.${name.toLowerCase() as Lowercase<typeof name>}`)}
            />
          ))}
        </Section>
      )}
    </ReceiptPage>
  )
}
