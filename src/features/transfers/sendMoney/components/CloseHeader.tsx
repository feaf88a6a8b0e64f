import { useTranslation } from 'react-i18next'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { CloseIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SEND_MONEY_LANDING_PAGE } from '@/core/navigation/routeNames'

export const toLanding = () => navigate(ROUTE_SEND_MONEY_LANDING_PAGE)

/** The header of a result: nothing is left to lose, so it closes without asking. */
export function CloseHeader() {
  const { t } = useTranslation()
  const close = (
    <HeaderButton label={t('common.close')} onPress={toLanding}>
      <CloseIcon />
    </HeaderButton>
  )
  return <PageHeader onBack={false} headerRight={close} />
}
