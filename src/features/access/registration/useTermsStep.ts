import { ROUTE_TnC } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'

type Config = { header: { progress: number; headerText: string }; hideHeaderProgress?: boolean }

/** Opens the terms and goes on with the accepted version; what the next step needs is held until then, and once. */
export function useTermsStep(config: Config) {
  const navigation = useNavigation()
  return (goOn: (tncVersion: string) => void) => {
    let next: typeof goOn | undefined = goOn
    const onTnCAccepted = ({ tncVersion = '' }: { tncVersion?: string } = {}) => {
      const accepted = next
      next = undefined
      accepted?.(tncVersion)
    }
    navigation.navigate(ROUTE_TnC, { config: { ...config, onTnCAccepted } })
  }
}
