import { LogoLoader, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_ERROR_SCREEN,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS,
  ROUTE_CASA_KAVO_SAVINGS_OTP,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { maskMobile } from '@/core/utils/masks'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { errorDataOf, refusalDataOf } from '../../shared/errorCodes'
import { kavoCreateKavoAccount, kavoOtp } from '../state'

export default function KavoSavingsOtp({ navigation, route }: ScreenProps<typeof ROUTE_CASA_KAVO_SAVINGS_OTP>) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.kavoSavingsIdScreen')
  const { order, mobile } = route.params
  const state = useAppSelector((root) => root.casa.kavoSavings.kavoOtp)
  const stop = (code: string) => navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: errorDataOf(code) })
  const { send, waiting } = useOrder(kavoCreateKavoAccount, {
    onSuccess: (accountDetails) => finishJourney(ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS, { accountDetails }),
    // Replaces this step, because its code can't be used twice.
    onError: ({ errorCode }) =>
      navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: refusalDataOf(errorCode ?? '') }),
  })
  return (
    <Page title={text('heading')}>
      {waiting && <LogoLoader />}
      <CodeStep
        otp={kavoOtp}
        state={state}
        isRegistered
        mobileNumber={maskMobile(mobile)}
        generate={{ url: Endpoints.KAVO_SAVER_OTP_GENERATE }}
        regenerate={{ url: Endpoints.KAVO_SAVER_OTP_RE_GENERATE }}
        validate={(otp) => ({ url: Endpoints.KAVO_SAVER_OTP_VALIDATION, otp })}
        onValidated={() => send(order)}
        onStopped={stop}
        onLeave={() => navigation.goBack()}
      />
    </Page>
  )
}
