import { useDispatch } from 'react-redux'
import { loansClickEvents } from '@/core/analytics/journeys'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_GENERIC_LANDING,
  ROUTE_LOANS_PRE_LOGIN_OTP,
  ROUTE_LOANS_RESUME_APPLICATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath } from '@/core/network/requests'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { setResumeJourney } from '../../offer/state'
import { refusalText, reject, useLoanExit, useProductTheme } from '../../shared/journey'
import { LoanAnimation } from '../../shared/pieces'
import type { LoansBody } from '../../shared/requests'
import { setUuid } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { beginApplication } from '../beginApplication'
import { getProductType, loansOtp } from '../state'

export default function ResumeApplication({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_RESUME_APPLICATION>) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const exit = useLoanExit()
  const { uuid = '' } = route.params
  const { setProductTheme } = useProductTheme()
  useOnMount(() => beginApplication(dispatch))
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
  const { send, waiting } = useLazyRead(loansOtp.generation, {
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
      picture={<LoanAnimation name="resumeLottieConv" />}
      heading={lt('resumeApplication.screenTitle')}
      intro={lt('resumeApplication.title')}
      action={{
        label: lt('actions.resumeApplication'),
        onPress: () => send({ url: fillPath(Endpoints.LOANS_RESUME_OTP_GENERATE, { uuid }) }),
        loading: waiting,
        analyticsId: loansClickEvents.RESUME_JOURNEY_INITIATED,
      }}
    />
  )
}
