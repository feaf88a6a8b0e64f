import { InfoMessageRow, ResultPage } from '@/core/components'
import { ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Picture } from '../../shared/components/pieces'
import { useWords } from '../../shared/useWords'
import { backToMarketplace } from '../backToMarketplace'
import { marketplacePictures } from '../products'
import '../texts'

export default function MarketplaceHelpSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS>) {
  const w = useWords()
  return (
    <ResultPage
      picture={<Picture path={marketplacePictures.helpSuccess} width={240} height={160} />}
      title={w('marketPlace.thankYou')}
      text={w('marketPlace.executiveReach', route.params)}
      action={{ label: w('done'), onPress: backToMarketplace }}
    >
      <InfoMessageRow infoMessage={w('marketPlace.youMayReach', { address: w('assuranceMail') })} />
    </ResultPage>
  )
}
