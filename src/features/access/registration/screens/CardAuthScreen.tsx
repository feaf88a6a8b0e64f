import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { resetOTPData } from '../../otp/state'
import { CardAuthType } from '../../shared/types'
import { getType } from '../cardAuthForms'
import { CardAuthForm } from '../components/CardAuthForm'
import { openOtpStep } from '../otpStep'

type Props = ScreenProps<typeof ROUTE_CARD_AUTH>

/** Identifies a customer by a card, an account or a customer number. */
export default function CardAuthScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { type = CardAuthType.SIGN_UP, country } = route.params ?? {}
  const journey = getType(type, t)
  if (!journey) return null
  return (
    <Page title={journey.headerText} progress={type === CardAuthType.RETRIEVE_USERNAME ? undefined : 0.16}>
      <CardAuthForm
        type={type}
        form={journey.data}
        navigation={navigation}
        onSuccess={(response) => {
          dispatch(resetOTPData())
          openOtpStep(response, { type, country, t, navigation })
        }}
      />
    </Page>
  )
}
