import { ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { CodePage, useProvedNumber } from '../components/CodePage'

/** A person can only have one application, so the code is sent to the number under which it was saved. */
export default function PreLoginOtpDeduped({ route }: ScreenProps<typeof ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED>) {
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
