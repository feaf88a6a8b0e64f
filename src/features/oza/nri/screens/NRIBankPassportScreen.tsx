import { type CaptureTexts, DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { ROUTE_NRI_BANK_SELFIE_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { IMG_CONSTANTS } from '../pictures'

const textConfig: CaptureTexts = {
  ocrDocumentType: { submitValue: 'Passport' },
  title: 'codes.oza.nriBankPhase2.bankPassportScreen.heading',
  heading: 'codes.oza.nriBankPhase2.bankPassportScreen.title',
  frontTitle: 'codes.oza.nriBankPhase2.bankPassportScreen.passportUploadTitle',
  frontText: 'codes.oza.nriBankPhase2.bankPassportScreen.passportUploadSubtitle',
  backTitle: 'codes.oza.nriBankPhase2.bankPassportScreen.passportUploadBackTitle',
  backText: 'codes.oza.nriBankPhase2.bankPassportScreen.passportUploadBackSubtitle',
  tipsLabel: 'codes.oza.nriBankPhase2.bankPassportScreen.tipsUpload',
  tipsTitle: 'codes.oza.nriBankPhase2.bankPassportScreen.tipsTitle',
  tipsMessage: 'codes.oza.nriBankPhase2.bankPassportScreen.tipsMessage',
  submitBtnLabel: 'codes.oza.nriBankPhase2.bankPassportScreen.buttonLabel',
}

export default function NRIBankPassportScreen({ navigation }: ScreenProps) {
  return (
    <DocumentUploadView
      textConfig={textConfig}
      progress={0.3}
      emptyIcon={<Drawing uri={pictureUrl(IMG_CONSTANTS.passportIcon)} width={64} height={52} />}
      next={(_, frontImg, backImg) =>
        navigation.navigate(ROUTE_NRI_BANK_SELFIE_SCREEN, { passportImg: { frontImg, backImg } })
      }
    />
  )
}
