import { CalendarIcon, ChartIcon, GlobeIcon, ScaleIcon, WalletIcon } from '@/core/components/icons/drawings'
import { isSignInComplete } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY,
} from '@/core/navigation/routeNames'
import { useSegment } from '../../shared/segment'
import { type Benefit, ProductLanding } from '../components/ProductLanding'

const TamsaSaverPlusBenifits = (isIslamic: boolean): Benefit[] =>
  isIslamic
    ? [
        [GlobeIcon, 'benefit1'],
        [ScaleIcon, 'islamicBenefit2'],
        [CalendarIcon, 'benefit3'],
        [ChartIcon, 'islamciBenefit4', { desc: 'benefit4Desc' }],
      ]
    : [
        [GlobeIcon, 'benefit1'],
        [ChartIcon, 'benefit2', { desc: 'benefit2Desc' }],
        [WalletIcon, 'benefit3'],
      ]

export default function TamsaSaverPlusLanding() {
  const { isIslamic } = useSegment()
  // Read-only for applicants for the wealth bundle, which includes this account.
  const isReading = !isSignInComplete()
  return (
    <ProductLanding
      texts="codes.casa.products.tamsaSaverPlusAccount.screen1"
      subtitle={isIslamic ? 'islamicSubtitle' : 'subtitle'}
      benefits={TamsaSaverPlusBenifits(isIslamic)}
      rates={isIslamic ? undefined : ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE}
      hasNotice
      next={isReading ? undefined : ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY}
    />
  )
}
