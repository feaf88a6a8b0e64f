import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { selectAuthCard } from '@/core/session/sessionActions'
import type { ApiFailure } from '@/core/state/requestState'
import { resetOTPData } from '../../../otp/state'
import { CardAuthType } from '../../../shared/types'
import { openOtpStep } from '../../otpStep'
import { type CardAuthAnswer, selectInfo } from '../../state'
import { AuthCardDetails } from '../components/AuthCardDetails'

/** The older registration. Only links from the content system open it. */
export default function AuthCardDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()

  const goOn = (response: CardAuthAnswer) => {
    dispatch(resetOTPData())
    dispatch(selectInfo({ ...response }))
    dispatch(selectAuthCard({ ...response }))
    openOtpStep(response, { type: CardAuthType.SIGN_UP, t, navigation })
  }
  const explain = ({ errorCode }: ApiFailure, { tell }: { tell: () => void }) => {
    if (!errorCode) return tell()
    const text = (key: KeyIn<'signup.enterCardDetails.errorScreen'>) => t(`signup.enterCardDetails.errorScreen.${key}`)
    const texts =
      errorCode === 'CS-1004'
        ? { heading: text('heading'), subHeading: text('subHeading'), btnText: text('cta') }
        : {
            heading: text('headingInvalidAttempt'),
            subHeading: text('subHeadingInvalidAttempt'),
            btnText: text('proccedToInvalidAttemptcta'),
          }
    showMessage(navigation, { variant: 'warning', ...texts, navTo: ROUTE_LOGIN_SETUP_USERNAME })
  }

  return (
    <Page title={t('loginSetup.signIn')} progress={0.25}>
      <AuthCardDetails onSuccess={goOn} onError={explain} />
    </Page>
  )
}
