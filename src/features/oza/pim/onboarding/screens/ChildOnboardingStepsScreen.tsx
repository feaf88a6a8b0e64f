import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ListRow, Page, Section, Sheet } from '@/core/components'
import { FaceIdIcon, IdCardIcon, SmartphoneIcon, WarningIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_DOC_VAULT,
  NAVIGATOR_EFRCheck,
  NAVIGATOR_KYC,
  ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { kycExpiry, type KycStatus } from '@/features/customerStatus/state'
import { BannerType } from '@/features/dashboard/home/bannerConfigs'
import { getKycErrorData } from '../errors'

const requiredToStartSteps = [SmartphoneIcon, IdCardIcon, FaceIdIcon]

/** The category "G" means that nothing has to be updated yet, except for a pending face check. */
const isUpToDate = ({ expiryType, category, enableLiveness }: KycStatus) =>
  !expiryType || (category === 'G' && !enableLiveness)

function update({ expiryType, enableLiveness }: KycStatus) {
  if (expiryType !== BannerType.ID_EXPIRY_BANNER) return finishJourney(NAVIGATOR_KYC)
  finishJourney(enableLiveness ? NAVIGATOR_EFRCheck : NAVIGATOR_DOC_VAULT)
}

export default function ChildOnboardingStepsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.etbChildOnboarding.started')
  const application = useId()
  const [due, setDue] = useState<KycStatus>({})
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const { send, waiting } = useLazyRead(kycExpiry, {
    onSuccess: (status) => {
      if (isUpToDate(status)) return navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO, { application })
      setDue(status)
      setIsSheetOpen(true)
    },
  })
  const expiry = getKycErrorData(due.expiryType, t)
  return (
    <Page
      title={text('header')}
      progress={0.15}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: text('button'), onPress: () => send(), loading: waiting }}
    >
      <Section gap="none">
        {requiredToStartSteps.map((Drawing, at) => (
          <ListRow key={at} icon={<Drawing />} title={text(`steps.${at + 1}`)} />
        ))}
      </Section>
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        icon={<WarningIcon />}
        title={expiry.heading}
        text={expiry.message}
        secondary={{ label: expiry.secondaryCta, onPress: backToDashboard }}
        action={{ label: expiry.primaryCta, onPress: () => update(due) }}
      >
        {expiry.info && <InfoMessageRow infoMessage={expiry.info} />}
      </Sheet>
    </Page>
  )
}
