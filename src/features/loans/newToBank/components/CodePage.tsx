import { useDispatch } from 'react-redux'
import { InfoMessageRow, Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_GENERIC_LANDING, ROUTE_LOANS_PRODUCT_SELECTION } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskMobile } from '@/core/utils/masks'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { onExitJourney, refusalText, reject, useProductTheme } from '../../shared/journey'
import { setUuid } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import type { OtpConfig } from '../routes'
import { type CodeAnswer, loansOtp } from '../state'

/** After a correct code: starts a new application, or resumes the saved one. */
export function useProvedNumber() {
  const dispatch = useDispatch()
  const { setProductTheme } = useProductTheme()
  return ({ uuid = '', resume, productType }: CodeAnswer) => {
    dispatch(setUuid(uuid))
    if (!resume) return finishJourney(ROUTE_LOANS_PRODUCT_SELECTION)
    if (productType) setProductTheme(productType)
    finishJourney(ROUTE_LOANS_GENERIC_LANDING, { isResumed: true })
  }
}

export function CodePage({ generateApi, note, ...otpConfig }: OtpConfig & { generateApi: string; note?: string }) {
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
        mobileNumber={maskMobile(apiPayload.maskedMobileNumber ?? apiPayload.mobileNumber)}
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
