import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Sheet } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { NAVIGATOR_KYC, ROUTE_CRS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getDeclarations } from '../state'

export default function ChooseDeclarationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const goToKyc = () => {
    setIsSheetOpen(false)
    navigation.navigate(NAVIGATOR_KYC)
  }
  return (
    <Page title={t('declaration.pageTitle')}>
      <Loaded state={useRead(getDeclarations, undefined, { hidesStale: true })}>
        {({ crs, kycUpdateRequired }) => (
          <ListRow
            icon={<DocumentIcon />}
            title={t('declaration.crsLabel')}
            text={crs?.taxResidency && t('declaration.made')}
            onPress={() => (kycUpdateRequired ? setIsSheetOpen(true) : navigation.navigate(ROUTE_CRS, { saved: crs }))}
          />
        )}
      </Loaded>
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        title={t('declaration.crs.updateKycModalTitle')}
        text={t('declaration.crs.updateKycModalContent')}
        action={{ label: t('declaration.crs.updateKycPrimary'), onPress: goToKyc }}
      />
    </Page>
  )
}
