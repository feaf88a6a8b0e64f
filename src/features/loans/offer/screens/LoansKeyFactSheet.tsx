import { Page } from '@/core/components'
import { ROUTE_LOANS_KEYFACTSHEET } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { getKFS } from '../documents'

export default function LoansKeyFactSheet({ route }: ScreenProps<typeof ROUTE_LOANS_KEYFACTSHEET>) {
  const lt = useLoanTranslation()
  return (
    <Page title={lt('actions.keyfactsheet')} progress={0.8} isTextOnly>
      <TNCViewer tncType={getKFS(route.params.types?.productType)} isLoaderRequired />
    </Page>
  )
}
