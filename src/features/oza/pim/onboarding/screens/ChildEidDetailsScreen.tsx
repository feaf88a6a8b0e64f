import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_LIVENESS_CHECK_STACK,
  ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { useOrder } from '@/core/state/useOrder'
import { formatMobile } from '@/core/utils/masks'
import type { LivenessReport } from '@/features/identity/faceCheck/routes'
import { ReadingCard } from '@/features/identity/shared/ReadingCard'
import { getCaptureORCData, twoLettersOf, UPLOAD_DOCUMENT_TYPE } from '@/features/identity/shared/documents'
import { usePimOnboardingAnalytics } from '../analytics'
import { repeatableForChild } from '../errors'
import { pimEtbChildOnBoardingEIDConfirm, useChildOnboardingInfo } from '../state'

export default function ChildEidDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS>) {
  const { read } = route.params
  const { identity_number: eid = '', card_number: cardNumber = '' } = read
  const { t } = useTranslation()
  const analytics = usePimOnboardingAnalytics()
  const { appRefId, mobileNumber, emailId, livenessCheckDone, setChildInfoData } = useChildOnboardingInfo()
  const { nameFront, userPic, ...preview } = getCaptureORCData(read, UPLOAD_DOCUMENT_TYPE.EID)

  const reports: Record<LivenessReport, () => void> = {
    LivenessSDKSuccess: analytics.postLoginLivenessSDKSuccess,
    LivenessCheckError: analytics.postLoginLivenessCheckError,
    LivenessCheck_Sdk_Error: analytics.postLoginLivenessCheckSdkError,
    ConfirmIdentity_Hard_Stop: analytics.postLoginConfirmIdentityHardStop,
    ConfirmIdentity_Soft_Stop: analytics.postLoginConfirmIdentitySoftStop,
    ConfirmIdentitySuccess: () => {
      analytics.postLoginConfirmIdentitySuccess()
      setChildInfoData('livenessCheckDone', true)
    },
  }
  const { send, waiting } = useOrder(pimEtbChildOnBoardingEIDConfirm, {
    ...repeatableForChild,
    onSuccess: () => {
      setChildInfoData('eidOcrEidNo', eid)
      setChildInfoData('eidOcrNameFront', nameFront)
      setChildInfoData('eidOcrNationalityCode', twoLettersOf(read.nationality_code))
      if (livenessCheckDone) return navigation.navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA)
      navigation.navigate(ROUTE_LIVENESS_CHECK_STACK, {
        person: { eid, cardNumber, nameOnPassport: nameFront },
        successRoute: linkTo(ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA).route,
        successScreenTexts: { message: t('codes.oza.pim.etbChildOnboarding.eid.confirmed') },
        onReport: (event) => reports[event](),
      })
    },
  })
  return (
    <Page
      title={t('codes.oza.pim.etbChildOnboarding.eid.header')}
      progress={0.25}
      heading={t('codes.oza.efrOnboarding.documents.preview.header')}
      intro={t('codes.oza.efrOnboarding.documents.preview.intro')}
      action={{
        label: t('codes.oza.efrOnboarding.documents.preview.confirm'),
        onPress: () => send({ appRefId, eidNumber: eid }),
        loading: waiting,
      }}
      secondary={{
        label: t('codes.oza.efrOnboarding.documents.preview.retake'),
        onPress: () => navigation.goBack(),
      }}
    >
      <ReadingCard name={nameFront} picture={userPic} {...preview} />
      {/* Entered before the card was read, so they may belong to another child. */}
      <ReviewList
        rows={[
          {
            label: t('codes.oza.pim.etbChildOnboarding.contact.mobile'),
            value: formatMobile(`971${mobileNumber}`),
            onEdit: () => navigation.popTo(ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO),
          },
          { label: t('codes.oza.pim.etbChildOnboarding.contact.email'), value: emailId },
        ]}
      />
    </Page>
  )
}
