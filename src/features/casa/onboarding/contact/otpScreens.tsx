/*
 * Confirms the applicant's mobile number and then their email address, each with a one-time code.
 * Both pages give `CodeStep` their requests and share `useCodePage` for the title, the analytics
 * and the ways out. A confirmed mobile number leads to the email page; a confirmed email address
 * either starts a new application or restores a saved one. Both read the contact details from the
 * store, so these must be there before the first page opens.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import {
  ROUTE_CASA_LOGIN_EMAIL_OTP,
  ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO,
  ROUTE_CASA_ONBOARDING_ERROR,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { useAppTheme } from '@/themes/useAppTheme'
import { customerMoreInfoSelector, setAppInfo } from '../customerRecord'
import { getErrorInfo } from '../errors/getCommonError'
import { setNavStackWitIndex } from '../navigation'
import { retailIn } from '../product/productSelectionHelpers'
import { resumeApplication } from '../resumeApplication'
import { useStep } from '../useStep'
import { type EmailAnswer, contactInfoSelector, otpEmail, otpGeneration } from './state'

/**
 * `onOpen` is passed on to `useStep`, and its type is taken from there so that the two can't drift
 * apart.
 */
function useCodePage(screenName: string, onOpen: Parameters<typeof useStep>[2]) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { logAnalyticEvents } = useStep('OTP', screenName, onOpen)
  return {
    logAnalyticEvents,
    title: t('codes.casa.onboarding.contactInfo.heading'),
    exits: {
      onLeave: () => navigation.goBack(),
      // Replaces the page, so that going back from the error doesn't return to a code step that
      // has been stopped.
      onStopped: (errorCode: string) =>
        navigation.replace(ROUTE_CASA_ONBOARDING_ERROR, getErrorInfo(t, errorCode, 'OTP')),
    },
  }
}

export function MobileOtpScreen({ navigation }: ScreenProps) {
  // The number is split off because it needs its prefix first. The other contact details, the
  // email among them, go along unchanged with the request for a code.
  const { mobileNumber: national, ...contact } = useAppSelector(contactInfoSelector)
  const state = useAppSelector(({ casa }) => casa.otpGeneration)
  const { title, exits } = useCodePage('MobileOTP', {
    adjustEventName: 'ZOTP_verification',
    adjustVelmoraEventName: 'Step_4_OTP',
    gaEventName: 'CASA_OTP_Mobile_PageLoaded',
  })
  // The stored number lacks the country code. The request needs the full number, while the page
  // shows it masked.
  const mobileNumber = `971${national}`
  return (
    <Page title={title} progress={0.1}>
      <CodeStep
        otp={otpGeneration}
        state={state}
        mobileNumber={maskMobile(mobileNumber)}
        generate={{ url: Endpoints.CASA_GENERATE_OTP_ENDPOINT, mobileNumber, ...contact }}
        regenerate={{ url: Endpoints.CASA_REGENRATE_OTP_ENDPOINT }}
        validate={(otp) => ({ url: Endpoints.CASA_VERIFY_OTP_ENDPOINT, otp })}
        onValidated={() => navigation.replace(ROUTE_CASA_LOGIN_EMAIL_OTP)}
        {...exits}
      />
    </Page>
  )
}

export function EmailOtpScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { select } = useAppTheme()
  const { email } = useAppSelector(contactInfoSelector)
  const { isOzaApp } = useAppSelector(customerMoreInfoSelector)
  const state = useAppSelector(({ casa }) => casa.otpEmail)
  const { title, exits, logAnalyticEvents } = useCodePage('EmailOTP', { gaEventName: 'CASA_OTP_Email_PageLoaded' })

  // Whether the answer carries saved details decides the path. Without them the customer is new
  // and starts at the employment page, as the sole route in the navigation state.
  const begin = ({ appRefId = '', resumeCustomerDetailsDTO: saved }: EmailAnswer) => {
    logAnalyticEvents({ adjustEventName: 'ZOTP_complete', gaEventName: 'CASA_OTP_Email_Verified' })
    // Comes before the split, so new and returning customers alike have their reference in the
    // store.
    dispatch(setAppInfo({ appRefId, isReturningCustomer: Boolean(saved) }))
    if (!saved) return setNavStackWitIndex([ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO])
    // Turns the saved details into store actions, the routes to open and possibly a theme; it is
    // the code below that applies them.
    const { actions, routes, theme } = resumeApplication(t, saved, isOzaApp)
    for (const action of actions) dispatch(action)
    if (theme) select(retailIn(theme))
    // Comes last, so that the restored pages find the store already filled when they open.
    setNavStackWitIndex(routes)
  }

  return (
    <Page title={title} progress={0.15}>
      <CodeStep
        otp={otpEmail}
        state={state}
        email={email}
        generate={{ url: Endpoints.EMAIL_OTP_GENERATE_API, email }}
        regenerate={{ url: Endpoints.EMAIL_OTP_RE_GENERATE_API, email }}
        validate={(otp) => ({ url: Endpoints.EMAIL_OTP_VALIDATION_API, otp })}
        onValidated={begin}
        {...exits}
      />
    </Page>
  )
}
