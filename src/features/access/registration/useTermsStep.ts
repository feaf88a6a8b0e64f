import { useRoute } from '@react-navigation/native'
import { ROUTE_TnC } from '@/core/navigation/routeNames'
import { type RouteName, useNavigation } from '@/core/navigation/screenProps'

type Config = { header: { progress: number; headerText: string }; hideHeaderProgress?: boolean }

/** Opens the terms and calls the given function once, with the accepted version. */
export function useTermsStep(config: Config) {
  const navigation = useNavigation()
  const { name } = useRoute()
  return (onAccepted: (tncVersion: string) => void) => {
    let next: typeof onAccepted | undefined = onAccepted
    const onTnCAccepted = ({ tncVersion = '' }: { tncVersion?: string } = {}) => {
      const accepted = next
      next = undefined
      if (!accepted) return
      // Back to the step, whose button shows the pending request.
      navigation.popTo(name as RouteName)
      accepted(tncVersion)
    }
    navigation.navigate(ROUTE_TnC, { config: { ...config, onTnCAccepted } })
  }
}
