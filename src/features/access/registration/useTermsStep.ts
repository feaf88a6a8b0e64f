import { useRoute } from '@react-navigation/native'
import { ROUTE_TnC } from '@/core/navigation/routeNames'
import { type RouteName, useNavigation } from '@/core/navigation/screenProps'

type Config = { header: { progress: number; headerText: string }; hideHeaderProgress?: boolean }

/** Opens the terms and goes on with the accepted version; what the next step needs is held until then, and once. */
export function useTermsStep(config: Config) {
  const navigation = useNavigation()
  const { name } = useRoute()
  return (goOn: (tncVersion: string) => void) => {
    let next: typeof goOn | undefined = goOn
    const onTnCAccepted = ({ tncVersion = '' }: { tncVersion?: string } = {}) => {
      const accepted = next
      next = undefined
      if (!accepted) return
      // The step's own button shows that the bank is being asked.
      navigation.popTo(name as RouteName)
      accepted(tncVersion)
    }
    navigation.navigate(ROUTE_TnC, { config: { ...config, onTnCAccepted } })
  }
}
