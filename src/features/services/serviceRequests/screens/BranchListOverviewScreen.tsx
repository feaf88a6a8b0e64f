import { useTranslation } from 'react-i18next'
import { ATM_LOCATOR_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { LocatorPage } from '@/features/atmLocator/components/LocatorPage'
import { isFullService } from '@/features/atmLocator/locationUtils'
import { backToHelp } from '../../help/backToHelp'

export default function BranchListOverviewScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <LocatorPage
      title={t('global.contactForm.requestService.branchLocator.title')}
      intro={t('global.contactForm.requestService.branchLocator.subTitle')}
      action={{ label: t('global.contactForm.backToHelpScreen'), onPress: backToHelp }}
      pick={({ branches }) => branches.filter(isFullService)}
      onSelect={(bankDetail) => navigation.navigate(ATM_LOCATOR_DETAIL, { bankDetail })}
    />
  )
}
