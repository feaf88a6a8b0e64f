import { ResultPage } from '@/core/components'
import { ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useWords } from '../../shared/useWords'
import { backToMarketplace } from '../backToMarketplace'
import '../texts'

export default function ProductIneligibleScreen({ route }: ScreenProps<typeof ROUTE_MARKETPLACE_PRODUCT_INELIGIBLE>) {
  const w = useWords()
  return (
    <ResultPage
      variant="info"
      title={route.params.title}
      text={`${w('notEligibleProduct')} ${w('writeToUs', { address: w('assuranceMail') })}`}
      action={{ label: w('done'), onPress: backToMarketplace }}
    />
  )
}
