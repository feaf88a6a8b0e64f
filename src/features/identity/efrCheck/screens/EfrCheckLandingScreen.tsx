import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Page, Sheet } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { GlobeIcon, InfoIcon, WarningIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_EFR_CHECK,
  ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  ROUTE_EFR_CHECK_INFO_DETAILS,
  ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { declareNonResident, NonResidentStatus } from '../state'

export default function EfrCheckLandingScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK>) {
  const { hideTop = false, baseKey = 'efrCheck.landing', animation = 'welcome', ...options } = route.params
  const { t } = useTranslation()
  const [firstName = ''] = useSession().sessionInfo.fullName?.split(' ') ?? []
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const declaring = useOrder(declareNonResident, {
    onSuccess: () => finishJourney(ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS, options),
    onLost: showRepeatable,
  })
  const text = useTexts(baseKey)
  return (
    <Page
      title={t('efrCheck.title')}
      headerRight={
        <HeaderButton
          label={t('efrCheck.infoDetails.header')}
          onPress={() => navigation.navigate(ROUTE_EFR_CHECK_INFO_DETAILS, options)}
        >
          <InfoIcon />
        </HeaderButton>
      }
      picture={<IdentityAnimation name={animation} />}
      heading={
        hideTop
          ? text('subTitle')
          : `${t('efrCheck.greeting', { welcome: text('welcome'), name: firstName })}\n${text('subTitle')}`
      }
      intro={text('description')}
      action={{
        label: text('buttonStart'),
        onPress: () => navigation.navigate(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION, options),
      }}
      secondary={{ label: text('buttonClose'), onPress: backToDashboard }}
    >
      <ListRow icon={<GlobeIcon />} title={text('residentTitle')} onPress={() => setIsSheetOpen(true)} />
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        icon={<WarningIcon />}
        title={t('efrCheck.landing.modalNonResidentTitle')}
        text={t('efrCheck.landing.modalNonResidentDesc')}
        secondary={{ label: t('efrCheck.landing.buttonCancel'), onPress: () => setIsSheetOpen(false) }}
        action={{
          label: t('efrCheck.landing.buttonContinue'),
          onPress: () => declaring.send({ residencyStatus: NonResidentStatus.NON_RESIDENT }),
          loading: declaring.waiting,
        }}
      />
    </Page>
  )
}
