import adjustTokens from '@/core/analytics/adjustTokens.json'
import { AnalyticEventType, AnalyticsProvider, type EventData } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'

export const OzaPimGoogleEvents = {
  PIM_Banner_CLICKED: 'PIM_Banner_CLICKED',
  Oza_PIM_EMIRATE_ID_Front_UPLOADED: 'PIM_EMIRATE_ID_Front_UPLOADED',
  Oza_PIM_EMIRATE_ID_Back_UPLOADED: 'PIM_EMIRATE_ID_Back_UPLOADED',
  Oza_PIM_EMIRATE_ID_Front_REMOVED: 'PIM_EMIRATE_ID_Front_REMOVED',
  Oza_PIM_EMIRATE_ID_Back_REMOVED: 'PIM_EMIRATE_ID_Back_REMOVED',
  OzaPim_OpenAccount_Success: 'Pim_OpenAccount_Success',
} as const

export const PimAdjustEventNames = {
  PIM_Final_Success: 'PIM_Final_Success',
  VPIM_Final_Success: 'VPIM_Final_Success',
} as const
export const PimAdjustEventCodes = adjustTokens.pim

const productName = 'EFR_OZA_PIM_Onboarding'
const idData = { productName, screenName: 'PIM_Eid_Upload', pageCategory: 'Eid', pageSubCategory: 'Capture' }
const livenessData = { productName, screenName: 'PIM__LivenessCheck_Started' }

export function usePimOnboardingAnalytics() {
  const { fireEvents } = useAnalytics()
  const report = (kind: AnalyticEventType, eventName: string, eventData?: EventData) => () =>
    fireEvents([{ eventName, eventData, providers: [AnalyticsProvider.GA] }], kind)
  const ofId = (name: string) => report(AnalyticEventType.CLICK_ACTION, name, idData)
  const ofFace = (name: string) => report(AnalyticEventType.GENERIC, name, livenessData)
  return {
    ozaPimBannerClicked: report(AnalyticEventType.CLICK_ACTION, OzaPimGoogleEvents.PIM_Banner_CLICKED),
    childEmirateIdFrontUploaded: ofId(OzaPimGoogleEvents.Oza_PIM_EMIRATE_ID_Front_UPLOADED),
    childEmirateIdBackUploaded: ofId(OzaPimGoogleEvents.Oza_PIM_EMIRATE_ID_Back_UPLOADED),
    childEmirateIdFrontRemoved: ofId(OzaPimGoogleEvents.Oza_PIM_EMIRATE_ID_Front_REMOVED),
    childEmirateIdBackRemoved: ofId(OzaPimGoogleEvents.Oza_PIM_EMIRATE_ID_Back_REMOVED),
    livenessSDKSuccess: ofFace('PIM_Liveness_SDK_Success'),
    livenessCheckError: ofFace('PIM_Liveness_Check_Error'),
    livenessCheckSdkError: ofFace('PIM_Liveness_Check_Sdk_Error'),
    confirmIdentitySuccess: ofFace('PIM_Confirm_Identity_Success'),
    confirmIdentityHardStop: ofFace('PIM_Confirm_Identity_Hard_Stop'),
    confirmIdentitySoftStop: ofFace('PIM_Confirm_Identity_Soft_Stop'),
    postLoginLivenessSDKSuccess: ofFace('PIM_PostLogin_Liveness_SDKSuccess'),
    postLoginLivenessCheckError: ofFace('PIM_PostLogin_Liveness_CheckError'),
    postLoginLivenessCheckSdkError: ofFace('PIM_PostLogin_LivenessCheck_Sdk_Error'),
    postLoginConfirmIdentitySuccess: ofFace('PIM_PostLogin_Confirm_Identity_Success'),
    postLoginConfirmIdentityHardStop: ofFace('PIM_PostLogin_Confirm_Identity_Hard_Stop'),
    postLoginConfirmIdentitySoftStop: ofFace('PIM_PostLogin_Confirm_Identity_Soft_Stop'),
    openAccountSuccess: ofFace(OzaPimGoogleEvents.OzaPim_OpenAccount_Success),
  }
}
