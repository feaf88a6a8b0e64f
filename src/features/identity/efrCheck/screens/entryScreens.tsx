import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, Page, Sheet } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { CheckIcon, GlobeIcon, InfoIcon, WarningIcon } from '@/core/components/icons/drawings'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_KYC,
  ROUTE_EFR_CHECK,
  ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  ROUTE_EFR_CHECK_INFO_DETAILS,
  ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useOrder } from '@/core/state/useOrder'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { declareNonResident, NonResidentStatus } from '../state'
import '../texts'

export function EfrCheckLandingScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK>) {
  const { hideTop = false, baseKey = 'efrCheck.landing', animation = 'welcome', ...options } = route.params
  const { t } = useTranslation()
  const [firstName = ''] = useSession().sessionInfo.fullName?.split(' ') ?? []
  const [isAsking, setIsAsking] = useState(false)
  const declaring = useOrder(declareNonResident, {
    onSuccess: () => finishJourney(ROUTE_EFR_CHECK_NON_RESIDENT_DETAILS, options),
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
      <ListRow icon={<GlobeIcon />} title={text('residentTitle')} onPress={() => setIsAsking(true)} />
      <Sheet
        visible={isAsking}
        onDismiss={() => setIsAsking(false)}
        icon={<WarningIcon />}
        title={t('efrCheck.landing.modalNonResidentTitle')}
        text={t('efrCheck.landing.modalNonResidentDesc')}
        secondary={{ label: t('efrCheck.landing.buttonCancel'), onPress: () => setIsAsking(false) }}
        action={{
          label: t('efrCheck.landing.buttonContinue'),
          onPress: () => declaring.send({ residencyStatus: NonResidentStatus.NON_RESIDENT }),
          loading: declaring.waiting,
        }}
      />
    </Page>
  )
}

export function EfrCheckKycPendingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [isAsking, setIsAsking] = useState(false)
  const goOn = () => {
    setIsAsking(false)
    navigation.navigate(ROUTE_EFR_CHECK, { successRoute: NAVIGATOR_KYC })
  }
  return (
    <Page
      title={t('efrCheck.pending.headerTitle')}
      picture={<IdentityAnimation name="id-update-animation" />}
      heading={t('efrCheck.pending.title')}
      intro={t('efrCheck.pending.description')}
      action={{ label: t('efrCheck.pending.btnContinue'), onPress: goOn }}
      secondary={{ label: t('efrCheck.pending.btnCancel'), onPress: () => setIsAsking(true) }}
    >
      <Sheet
        visible={isAsking}
        onDismiss={() => setIsAsking(false)}
        icon={<WarningIcon />}
        title={t('efrCheck.pending.modalTitle')}
        text={t('efrCheck.pending.modalDesc')}
        secondary={{ label: t('efrCheck.pending.modalBtnCancel'), onPress: backToDashboard }}
        action={{ label: t('efrCheck.pending.modalBtnContinue'), onPress: goOn }}
      />
    </Page>
  )
}

export function EfrCheckInfoDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_EFR_CHECK_INFO_DETAILS>) {
  const { t } = useTranslation()
  return (
    <Page
      title={t('efrCheck.infoDetails.header')}
      picture={
        <SegmentPicture
          path="kyc/illustrations/{segment}/efr-explanation.svg"
          height={140}
          fallback={<FaceIllustration width={140} />}
        />
      }
      intro={t('efrCheck.infoDetails.info')}
      action={{
        label: t('efrCheck.infoDetails.buttonLabel'),
        onPress: () => navigation.navigate(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION, route.params),
      }}
    >
      <View>
        {[1, 2, 3, 4].map((line) => (
          <ListRow key={line} icon={<CheckIcon />} title={t(`efrCheck.infoDetails.list.${line}`)} />
        ))}
      </View>
    </Page>
  )
}
