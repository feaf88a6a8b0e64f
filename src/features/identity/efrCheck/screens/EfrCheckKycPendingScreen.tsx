import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, Sheet } from '@/core/components'
import { WarningIcon } from '@/core/components/icons/drawings'
import { backToDashboard } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC, ROUTE_EFR_CHECK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { IdentityAnimation } from '../../shared/IdentityAnimation'

export default function EfrCheckKycPendingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const goOn = () => {
    setIsSheetOpen(false)
    navigation.navigate(ROUTE_EFR_CHECK, { successRoute: linkTo(NAVIGATOR_KYC).route })
  }
  return (
    <Page
      title={t('efrCheck.pending.headerTitle')}
      picture={<IdentityAnimation name="id-update-animation" />}
      heading={t('efrCheck.pending.title')}
      intro={t('efrCheck.pending.description')}
      action={{ label: t('efrCheck.pending.btnContinue'), onPress: goOn }}
      secondary={{ label: t('efrCheck.pending.btnCancel'), onPress: () => setIsSheetOpen(true) }}
    >
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        icon={<WarningIcon />}
        title={t('efrCheck.pending.modalTitle')}
        text={t('efrCheck.pending.modalDesc')}
        secondary={{ label: t('efrCheck.pending.modalBtnCancel'), onPress: backToDashboard }}
        action={{ label: t('efrCheck.pending.modalBtnContinue'), onPress: goOn }}
      />
    </Page>
  )
}
