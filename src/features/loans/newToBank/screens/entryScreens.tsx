import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { loansClickEvents } from '@/core/analytics/journeys'
import { CheckField, InfoMessageRow, Page, RadioField, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_GENERIC_LANDING,
  ROUTE_LOANS_NTB_CONSENT,
  ROUTE_LOANS_PRE_LOGIN_OTP,
  ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED,
  ROUTE_LOANS_PRODUCT_SELECTION,
  ROUTE_LOANS_RESUME_APPLICATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath } from '@/core/network/requests'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useAsk } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { maskMobile } from '@/core/utils/masks'
import { isValidMobileNo } from '@/core/utils/validators'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { MobileField } from '@/features/applicant/fields'
import { useVerifyCustomerJourney } from '../../application/steps'
import { Consents, LoanAnimation } from '../../components/pieces'
import { onExitJourney, refusalText, reject, useCapture, useExit, useLoanJourney, useProductTheme } from '../../journey'
import { PRODUCT_TYPE } from '../../loansEnums'
import { setResumeJourney } from '../../offer/state'
import type { LoansBody } from '../../requests'
import { setDndCheck, setUuid } from '../../shared/state'
import { useLoanTranslation } from '../../useLoanTranslation'
import { beginApplication } from '../beginApplication'
import type { OtpConfig } from '../routes'
import { type CodeAnswer, getProductType, loansOtp, submitProductSelection } from '../state'

export function ResumeApplication({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_RESUME_APPLICATION>) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const exit = useExit()
  const { uuid = '' } = route.params
  const { setProductTheme } = useProductTheme()
  useOnOpen(() => beginApplication(dispatch))
  useRead(
    getProductType,
    { uuid },
    { skip: !uuid, onSuccess: ({ productType }) => productType && setProductTheme(productType) },
  )

  const onSuccessHandler = () => {
    dispatch(setUuid(uuid))
    dispatch(setResumeJourney(true))
    finishJourney(ROUTE_LOANS_GENERIC_LANDING, { isResumed: true })
  }
  const { send, waiting } = useAsk(loansOtp.generation, {
    onSuccess: ({ data }: LoansBody<{ maskedMobileNumber?: string }>) =>
      navigation.navigate(ROUTE_LOANS_PRE_LOGIN_OTP, {
        otpConfig: {
          otpVerifyApi: Endpoints.LOANS_RESUME_OTP_VALIDATE,
          otpRegenerateApi: fillPath(Endpoints.LOANS_RESUME_OTP_REGENERATE, { uuid }),
          otpGenerateRequired: false,
          apiPayload: { maskedMobileNumber: data?.maskedMobileNumber, uuid },
          onSuccessHandler,
        },
      }),
    onError: (error) => reject({ heading: lt('errorDropOff.title'), p1: refusalText(lt, error) }),
  })
  return (
    <Page
      title={lt('resumeApplication.resumeJourney')}
      progress={0.1}
      onBack={exit}
      heading={lt('resumeApplication.screenTitle')}
      intro={lt('resumeApplication.title')}
      action={{
        label: lt('actions.resumeApplication'),
        onPress: () => send({ url: fillPath(Endpoints.LOANS_RESUME_OTP_GENERATE, { uuid }) }),
        loading: waiting,
        analyticsId: loansClickEvents.RESUME_JOURNEY_INITIATED,
      }}
    >
      <LoanAnimation name="resumeLottieConv" />
    </Page>
  )
}

/** After an accepted code: on to a new application, or back into the one that the bank has kept. */
function useProvedNumber() {
  const dispatch = useDispatch()
  const { setProductTheme } = useProductTheme()
  return ({ uuid = '', resume, productType }: CodeAnswer) => {
    dispatch(setUuid(uuid))
    if (!resume) return finishJourney(ROUTE_LOANS_PRODUCT_SELECTION)
    if (productType) setProductTheme(productType)
    finishJourney(ROUTE_LOANS_GENERIC_LANDING, { isResumed: true })
  }
}

export function MobileCapture({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const onSuccessHandler = useProvedNumber()
  const form = useForm(
    { mobileNumber: '', dndCheck: false },
    { mobileNumber: (number) => !isValidMobileNo(number) && lt('labels.invalidMobile') },
  )

  const next = form.submit(({ mobileNumber, dndCheck }) => {
    dispatch(setDndCheck(dndCheck))
    navigation.navigate(ROUTE_LOANS_PRE_LOGIN_OTP, {
      otpConfig: {
        otpVerifyApi: Endpoints.LOANS_OTP_VALIDATE,
        otpRegenerateApi: Endpoints.LOANS_OTP_REGENERATE,
        otpGenerateRequired: true,
        apiPayload: { mobileNumber: `971${mobileNumber}` },
        onSuccessHandler,
      },
    })
  })
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.05}
      heading={lt('mobileCapture.title')}
      intro={lt('mobileCapture.description')}
      action={{ label: lt('actions.continue'), onPress: next }}
    >
      <MobileField label={lt('labels.mobileNumber')} {...form.text('mobileNumber')} />
      <CheckField label={lt('mobileCapture.noOffers')} {...form.choice('dndCheck')} />
    </Page>
  )
}

export const PreLoginOtp = ({ route }: ScreenProps<typeof ROUTE_LOANS_PRE_LOGIN_OTP>) => (
  <CodePage {...route.params.otpConfig} generateApi={Endpoints.LOANS_GENERATE_OTP} />
)

/** One person has one application: the code goes to the number under which it was saved. */
export function PreLoginOtpDeduped({ route }: ScreenProps<typeof ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED>) {
  const lt = useLoanTranslation()
  const onSuccessHandler = useProvedNumber()
  return (
    <CodePage
      note={lt('resumeApplication.duplicate')}
      generateApi={Endpoints.LOANS_DEDUPE_OTP_GENERATE}
      otpVerifyApi={Endpoints.LOANS_DEDUPE_OTP_VALIDATE}
      otpRegenerateApi={Endpoints.LOANS_DEDUPE_OTP_REGENERATE}
      otpGenerateRequired
      apiPayload={route.params}
      onSuccessHandler={onSuccessHandler}
    />
  )
}

function CodePage({ generateApi, note, ...otpConfig }: OtpConfig & { generateApi: string; note?: string }) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const state = useAppSelector(({ loans }) => loans.personalLoanJourney.preLoginOtp)
  const { otpVerifyApi, otpRegenerateApi, otpGenerateRequired, apiPayload, onSuccessHandler } = otpConfig
  return (
    <Page title={lt('welcome.screenTitle')} progress={0.08}>
      {!!note && <InfoMessageRow infoMessage={note} />}
      <CodeStep
        otp={loansOtp}
        state={state}
        isRegistered={Boolean(apiPayload.maskedMobileNumber)}
        mobileNumber={apiPayload.maskedMobileNumber ?? maskMobile(apiPayload.mobileNumber ?? '')}
        generate={otpGenerateRequired ? { url: generateApi, ...apiPayload } : undefined}
        regenerate={{ url: otpRegenerateApi, ...apiPayload }}
        validate={(otp) => ({ url: otpVerifyApi, ...apiPayload, otp })}
        onValidated={onSuccessHandler}
        onStopped={(errorCode) => reject({ heading: lt('errorDropOff.title'), p1: refusalText(lt, { errorCode }) })}
        onLeave={() => onExitJourney(dispatch)}
      />
    </Page>
  )
}

export function ProductSelection({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const { setProductTheme } = useProductTheme()
  const [productType, setChosen] = useState(useLoanJourney().productType)
  const { send, waiting } = useCapture(submitProductSelection, () => {
    setProductTheme(productType)
    navigation.navigate(ROUTE_LOANS_NTB_CONSENT)
  })
  const options = Object.values(PRODUCT_TYPE).map((value) => ({
    value,
    label: lt(`productSelection.${value}.title`),
    text: lt(`productSelection.${value}.description`),
  }))
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.1}
      heading={lt('productSelection.title')}
      action={{ label: lt('actions.continue'), onPress: () => send({ productType }), loading: waiting }}
    >
      <RadioField options={options} value={productType} onChange={setChosen} />
    </Page>
  )
}

export function NtbConsent() {
  const lt = useLoanTranslation()
  const { uuid } = useLoanJourney()
  const { verify, loading } = useVerifyCustomerJourney()
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.1}
      heading={lt('welcome.ntbTitle')}
      action={{
        label: lt('actions.agreeAndBegin'),
        onPress: () => verify({ uuid }),
        loading,
        analyticsId: loansClickEvents.GENERIC_CONSENT_AGREE_AND_PROCEED,
      }}
    >
      <Consents />
    </Page>
  )
}
