import { useTranslation } from 'react-i18next'
import { nriClickEvents } from '@/core/analytics/journeys'
import { CameraType, FileUploadPicker, FileUploadType, InfoMessageRow, Page, PageFooter } from '@/core/components'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_NRI_BANK_PREKYC_SCREEN, ROUTE_NRI_BANK_SELFIE_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { IMG_CONSTANTS } from '../pictures'

export default function NRIBankSelfieScreen({ navigation, route }: ScreenProps<typeof ROUTE_NRI_BANK_SELFIE_SCREEN>) {
  const { t } = useTranslation()
  const { passportImg, landingScreenTexts } = route.params
  return (
    <Page
      title={t('codes.oza.nriBankPhase2.bankSelfieScreen.heading')}
      progress={0.4}
      picture={<SegmentPicture path={IMG_CONSTANTS.selfieScreenImg} />}
      heading={t(landingScreenTexts?.headerText ?? 'codes.oza.nriBankPhase2.bankSelfieScreen.title')}
    >
      <InfoMessageRow
        infoMessage={t(landingScreenTexts?.infoText ?? 'codes.oza.nriBankPhase2.bankSelfieScreen.disclaimerMessage')}
      />
      <FileUploadPicker
        noPreview
        type={FileUploadType.IMAGE_CAMERA_ONLY}
        cameraType={CameraType.FRONT}
        maxSize={2_000_000}
        compressionProps={{ maxWidth: 1024, maxHeight: 1024, quality: 95 }}
        onSelect={(selfieImg) => navigation.navigate(ROUTE_NRI_BANK_PREKYC_SCREEN, { passportImg, selfieImg })}
        renderEmptyView={(open) => (
          <PageFooter
            action={{
              label: t('codes.oza.nriBankPhase2.bankSelfieScreen.buttonLabel'),
              onPress: open,
              analyticsId: nriClickEvents.NRI_P2_SELFIE_CAPTURE,
            }}
          />
        )}
      />
    </Page>
  )
}
