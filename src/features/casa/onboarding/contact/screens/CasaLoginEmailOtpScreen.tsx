import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO } from '@/core/navigation/routeNames'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { useAppTheme } from '@/themes/useAppTheme'
import { customerMoreInfoSelector, setAppInfo } from '../../customerRecord'
import { setNavStackWitIndex } from '../../navigation'
import { retailIn } from '../../product/productSelectionHelpers'
import { resumeApplication } from '../../resumeApplication'
import { contactInfoSelector, type EmailAnswer, otpEmail } from '../state'
import { useCodePage } from '../useCodePage'

export default function CasaLoginEmailOtpScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { select } = useAppTheme()
  const { email } = useAppSelector(contactInfoSelector)
  const { isOzaApp } = useAppSelector(customerMoreInfoSelector)
  const state = useAppSelector(({ casa }) => casa.otpEmail)
  const { title, exits, logAnalyticEvents } = useCodePage('EmailOTP', { gaEventName: 'CASA_OTP_Email_PageLoaded' })

  const begin = ({ appRefId = '', resumeCustomerDetailsDTO: saved }: EmailAnswer) => {
    logAnalyticEvents({ adjustEventName: 'ZOTP_complete', gaEventName: 'CASA_OTP_Email_Verified' })
    dispatch(setAppInfo({ appRefId, isReturningCustomer: Boolean(saved) }))
    // A new applicant's record may be empty.
    if (!saved?.accountCreated && !saved?.employmentDetailsDto?.businessType)
      return setNavStackWitIndex([ROUTE_CASA_ONBOARDING_EMPLOYMENT_INFO])
    const { actions, routes, theme } = resumeApplication(t, saved, isOzaApp)
    for (const action of actions) dispatch(action)
    if (theme) select(retailIn(theme))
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
