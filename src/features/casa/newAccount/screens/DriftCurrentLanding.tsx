import { EditIcon, TransferIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ROUTE_CASA_DRIFT_CURRENT_SUCCESS } from '@/core/navigation/routeNames'
import { useSegment } from '../../shared/segment'
import { type Benefit, OpeningLanding } from '../components/ProductLanding'
import { createDriftCurrentAccount } from '../state'

const DriftCurrentBenefites = (islamic: '' | 'Islamic'): Benefit[] => [
  [WalletIcon, `benefit1${islamic}`],
  [EditIcon, 'benefit2'],
  [TransferIcon, 'benefit3'],
]

export default function DriftCurrentLanding() {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  return (
    <OpeningLanding
      texts="codes.casa.products.driftCurrentAccount.screen1"
      subtitle={`subtitle${islamic}`}
      benefits={DriftCurrentBenefites(islamic)}
      keyFacts="KEY_FACTS_DRIFT_CURRENT_URL"
      order={createDriftCurrentAccount}
      success={ROUTE_CASA_DRIFT_CURRENT_SUCCESS}
    />
  )
}
