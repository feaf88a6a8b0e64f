import { useTranslation } from 'react-i18next'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { CloseIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SEND_MONEY_LANDING_PAGE } from '@/core/navigation/routeNames'

export const toLanding = () => navigate(ROUTE_SEND_MONEY_LANDING_PAGE)

/** The header of a page without input, such as a result. It closes without a confirmation. */
export function CloseHeader({ title, onClose = toLanding }: { title?: string; onClose?: () => void }) {
  const { t } = useTranslation()
  const close = (
    <HeaderButton label={t('common.close')} onPress={onClose}>
      <CloseIcon />
    </HeaderButton>
  )
  return <PageHeader title={title} onBack={false} headerRight={close} />
}
