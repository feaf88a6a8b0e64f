import { InfoMessageRow, ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Picture } from '../../shared/components/pieces'
import { backToMarketplace } from '../backToMarketplace'
import { marketplacePictures } from '../products'

export default function MarketplaceHelpSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_MARKETPLACE_HELPSUCCESS>) {
  const w = useTexts('codes.insuranceOnboarding')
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
