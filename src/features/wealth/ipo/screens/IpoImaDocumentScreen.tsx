import { ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { IpoDocumentView, offer } from '../components/IpoDocumentView'
import { submitIpoIma } from '../state'
import { useIpoStep } from '../useIpoStep'

export default function IpoImaDocumentScreen({ navigation }: ScreenProps) {
  const { t, giveUp } = useIpoStep('documents')
  // Returns to the filled journey. This order moves no money and can safely be repeated.
  const comeBack = () => giveUp({ closing: false, navTo: undefined, btnText: t('common.back') })
  const { send, waiting } = useOrder(submitIpoIma, {
    onSuccess: () => navigation.replace(ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT),
    onError: comeBack,
    onLost: comeBack,
  })
  return <IpoDocumentView isIma handleNext={() => send(offer)} waiting={waiting} />
}
