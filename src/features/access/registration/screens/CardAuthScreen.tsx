import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppHeaderWithProgress, Layout } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { resetOTPData } from '../../otp/state'
import { CardAuthType } from '../../types'
import { getType } from '../cardAuthForms'
import { CardAuthForm } from '../components/CardAuthForm'
import { openOtpStep } from '../otpStep'
import '../texts'

type Props = ScreenProps<{ type?: CardAuthType; country?: string }>

/** Proves who a customer is by a card, or by an account or customer number. */
export default function CardAuthScreen({ route, navigation }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { type = CardAuthType.SIGN_UP, country } = route.params ?? {}
  const journey = getType(type, t)
  if (!journey) return null
  return (
    <Layout.Scrollable
      header={
        <AppHeaderWithProgress
          hideRight
          headerText={journey.headerText}
          progress={0.16}
          hideProgress={type === CardAuthType.RETRIEVE_USERNAME}
        />
      }
    >
      <CardAuthForm
        type={type}
        form={journey.data}
        navigation={navigation}
        onSuccess={(answer) => {
          dispatch(resetOTPData())
          openOtpStep(answer, { type, country, t, navigation })
        }}
      />
    </Layout.Scrollable>
  )
}
