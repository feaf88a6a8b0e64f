import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsClickAction } from '@/core/analytics/types'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { rules, TextField, useForm } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_LIVENESS_CHECK_LANDING } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { DocumentCaptureVerifyPanel } from '../../shared/DocumentCaptureVerifyPanel'
import { type OcrProperties, subsetCheck, twoLettersOf, UPLOAD_DOCUMENT_TYPE } from '../../shared/documents'
import { repeatable } from '../../shared/handleEFRError'
import { reportScreen } from '../../shared/report'
import { erfOnBoardingEIDConfirm, erfOnBoardingEIDUpload, setCustomerInfo, useOnboardingCustomerInfo } from '../state'

const pageOf = (step: 'Capture' | 'Verify') => ({
  productName: 'EFROnboarding',
  screenName: `EFROnboarding_Eid_${step}`,
  pageCategory: 'Eid',
  pageSubCategory: step,
})

export default function CaptureVerifyEidScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEfrAdjustEvent, setEfrEventParams } = useEfrAnalytics()
  const resumed = useOnboardingCustomerInfo().resumeCustomerDetails.properties
  const [nameOnId, setNameOnId] = useState(resumed?.name_front ?? '')
  const [reportedGender, setReportedGender] = useState('')
  const form = useForm(
    { nameOnPassport: nameOnId },
    {
      nameOnPassport: [
        rules.required(),
        // If no name was read from the card, any name is accepted.
        (name) =>
          Boolean(nameOnId) &&
          !subsetCheck(name.trim(), nameOnId).isValidName &&
          t('codes.oza.efrOnboarding.captureAndVerifyEid.nameError'),
      ],
    },
    { keeps: false },
  )
  const { send, waiting } = useOrder(erfOnBoardingEIDConfirm, repeatable)
  useOnMount(() => {
    fireEfrAdjustEvent(EfrAdjustEventNames.WCapture_EID_page_loaded)
    reportScreen('EFROnboarding_Eid_Capture', pageOf('Capture'))
  })

  const reportUpload = () => {
    fireEfrAdjustEvent(EfrAdjustEventNames.WEID_completed)
    reportClick(AnalyticsClickAction.NEXT, pageOf('Capture'))
  }
  const review = ({ name_front = '', nationality = '', gender = '' }: OcrProperties) => {
    setNameOnId(name_front)
    form.set('nameOnPassport', name_front)
    setEfrEventParams([
      { key: ExtraEventParams.NATIONALITY, value: nationality },
      { key: ExtraEventParams.GENDER, value: gender },
    ])
    // Reading the same card again is reported only once.
    if (!gender || gender === reportedGender) return
    setReportedGender(gender)
    reportScreen('EFROnboarding_Eid_Verify', pageOf('Verify'))
    fireEfrAdjustEvent(EfrAdjustEventNames.WEID_review_screen)
  }
  const confirm = async ({ nationality_code, identity_number = '', card_number = '' }: OcrProperties) => {
    fireEfrAdjustEvent(EfrAdjustEventNames.WEID_review_screen_completed)
    reportClick(AnalyticsClickAction.NEXT, pageOf('Verify'))
    const countryOfBirth = twoLettersOf(nationality_code)
    const nameOnPassport = form.values.nameOnPassport.trim()
    if (!(await send({ countryOfBirth, nameOnPassport })).ok) return
    dispatch(setCustomerInfo({ countryOfBirth, eidOcrNationalityCode: countryOfBirth }))
    navigation.replace(ROUTE_LIVENESS_CHECK_LANDING, {
      person: { eid: identity_number, cardNumber: card_number, nameOnPassport },
    })
  }

  return (
    <DocumentCaptureVerifyPanel
      title={t('codes.oza.efrOnboarding.captureAndVerifyEid.captureEid.heading')}
      progress={0.2}
      onBack={false}
      onExit={backToDashboard}
      documentType={UPLOAD_DOCUMENT_TYPE.EID}
      texts={{
        title: 'codes.oza.efrOnboarding.captureAndVerifyEid.captureEid.heading',
        heading: 'codes.oza.efrOnboarding.captureAndVerifyEid.captureEid.title',
        subHeading: 'codes.oza.efrOnboarding.captureAndVerifyEid.captureEid.intro',
      }}
      upload={erfOnBoardingEIDUpload}
      resumed={resumed}
      onTake={(side) =>
        reportClick(
          side === 'front' ? ClickEventCodes.FRONT_EID_SCAN : ClickEventCodes.BACK_EID_SCAN,
          pageOf('Capture'),
        )
      }
      onUpload={reportUpload}
      onSuccessfulOcr={review}
      onConfirm={(read) => form.submit(() => confirm(read))()}
      confirming={waiting}
    >
      <TextField
        label={t('codes.oza.efrOnboarding.captureAndVerifyEid.nameOnPassport')}
        maxLength={80}
        {...form.text('nameOnPassport')}
      />
    </DocumentCaptureVerifyPanel>
  )
}
