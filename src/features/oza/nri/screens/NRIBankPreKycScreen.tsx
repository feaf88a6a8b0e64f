import { useTranslation } from 'react-i18next'
import { nriClickEvents } from '@/core/analytics/journeys'
import { InfoMessageRow, Page } from '@/core/components'
import { multipart } from '@/core/files/multipart'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_NRI_BANK_PREKYC_SCREEN, ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { tellFailedCheck } from '../errors'
import { IMG_CONSTANTS } from '../pictures'
import { nriBankVkycUrl } from '../state'

export default function NRIBankPreKycScreen({ navigation, route }: ScreenProps<typeof ROUTE_NRI_BANK_PREKYC_SCREEN>) {
  const { t } = useTranslation()
  const { passportImg, selfieImg, isResume = false } = route.params ?? {}
  const { send, waiting } = useOrder(nriBankVkycUrl, {
    onSuccess: ({ redirect_url }) => finishJourney(ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW, { redirect_url }),
    onError: tellFailedCheck(t, navigation),
  })
  const start = () =>
    send(
      multipart({
        isResume,
        passportFront: passportImg?.frontImg,
        passportBack: passportImg?.backImg,
        selfie: selfieImg,
      }),
    )
  return (
    <Page
      title={t('codes.oza.dariruzBankNRI.landingScreen.heading')}
      progress={0.7}
      picture={<SegmentPicture path={IMG_CONSTANTS.preKycImg} />}
      heading={t(
        isResume ? 'codes.oza.nriBankPhase2.preKycScreen.resumeTitle' : 'codes.oza.nriBankPhase2.preKycScreen.title',
      )}
      intro={t('codes.oza.nriBankPhase2.preKycScreen.text')}
      action={{
        label: t('codes.oza.nriBankPhase2.preKycScreen.buttonLabel'),
        onPress: start,
        loading: waiting,
        analyticsId: nriClickEvents.NRI_P2_CONTINUE_DARIRUZ,
      }}
    >
      <InfoMessageRow infoMessage={t('codes.oza.nriBankPhase2.preKycScreen.consent')} />
    </Page>
  )
}
