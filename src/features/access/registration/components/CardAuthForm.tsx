import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { GoogleRecaptcha, type GoogleRecaptchaRef } from '@/core/components'
import { getApiData } from '@/core/components/forms/fieldRules'
import type { FormDefinition } from '@/core/components/forms/fieldTypes'
import { ROUTE_CARD_AUTH, ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { messageOf, showMessage } from '@/core/navigation/showMessage'
import { selectAuthCard } from '@/core/session/sessionActions'
import { useLongAbsence } from '@/core/session/useLongAbsence'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { CardAuthType } from '../../shared/types'
import type { CardAuthAnswer } from '../state'
import { useAuthUserCard } from '../useAuthUserCard'
import { DetailsForm, type FieldStates } from './DetailsForm'

/** Refusals that end the attempt. After others the form stays open. */
const endingCodes = ['CS-1025', 'CS-1026', 'CS-5000']

type Props = {
  type?: CardAuthType
  form: FormDefinition
  navigation: Navigation
  onSuccess: (response: CardAuthAnswer) => void
  /** Sent with the entered details. */
  extraData?: FieldStates
}

/** The first step of each journey to a user name or password: identifies the customer. */
export function CardAuthForm({ type = CardAuthType.SIGN_UP, form, navigation, onSuccess, extraData }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const recaptcha = useRef<GoogleRecaptchaRef>(null)
  const typed = useRef<FieldStates>({})
  // A long absence clears the form, but the open captcha would still send the old input.
  useLongAbsence(true, () => recaptcha.current?.close())
  const skipsCvv = type === CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT

  const accept = (response: CardAuthAnswer) => {
    const referral = typed.current.referal?.value ?? ''
    dispatch(selectAuthCard(type === CardAuthType.SIGN_UP ? { ...response, referral } : response))
    onSuccess(response)
  }
  const refuse = (error: ApiFailure, { tell }: { tell: () => void }) => {
    if (!endingCodes.includes(error.errorCode ?? '')) return tell()
    showMessage(navigation, { ...messageOf(t, error, 'authcard'), navTo: ROUTE_LOGIN_SETUP_USERNAME })
  }
  const check = useAuthUserCard({ onSuccess: accept, onError: refuse })

  const reportNoCaptcha = () => {
    recaptcha.current?.close()
    showFailure({ isUnheard: true })
  }
  const send = (token: string) => {
    if (!token) return
    const details = getApiData({ ...typed.current, ...extraData })
    if (skipsCvv) check.userAuthCardRequestSkipCvv({ ...details, flow: CardAuthType.SIGN_UP })
    else check.userAuthCardRequest(details)
  }
  const openAccountForm = () =>
    navigation.push(ROUTE_CARD_AUTH, {
      type:
        type === CardAuthType.SIGN_UP
          ? CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT
          : CardAuthType.GENERATE_PASSWORD_CIF_ACCOUNT,
    })

  const texts = `signup.enterCardDetails.${type.toLowerCase()}`
  return (
    <DetailsForm
      form={form}
      title={t(`${texts}.heading`)}
      subtitle={t(`${texts}.subHeading`)}
      loading={check.loading}
      onLinkText={openAccountForm}
      onSubmit={(fields) => {
        typed.current = fields
        recaptcha.current?.open()
      }}
    >
      <GoogleRecaptcha ref={recaptcha} onVerify={send} onError={reportNoCaptcha} />
    </DetailsForm>
  )
}
