import {
  type ROUTE_EFR_CHECK_IDENTITY_VERIFICATION,
  ROUTE_EFR_CHECK_LIVELINESS_START,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { FaceConsentPage } from '../../faceCheck/components/FaceConsentPage'
import { setLivenessSecretKey } from '../../faceCheck/liveness'
import { IdentityAnimation } from '../../shared/IdentityAnimation'
import { reportEvent } from '../../shared/report'
import { efrCheckSecretKey } from '../state'
import { tellError } from '../tellError'

export default function EfrCheckIdentityVerificationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_IDENTITY_VERIFICATION>) {
  const { send, waiting } = useLazyRead(efrCheckSecretKey, {
    onSuccess: (key) => {
      setLivenessSecretKey(key)
      navigation.navigate(ROUTE_EFR_CHECK_LIVELINESS_START, route.params)
    },
    onError: ({ errorCode }) => {
      reportEvent('EFRLivenessCheckError')
      tellError(errorCode)
    },
  })
  return (
    <FaceConsentPage
      progress={0.5}
      picture={<IdentityAnimation name="OC_face-scanning-done" />}
      loading={waiting}
      onStart={() => send()}
    />
  )
}
