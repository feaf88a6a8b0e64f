import { ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD } from '@/core/navigation/routeNames'
import { useSegment } from '../../shared/segment'
import { basicSavingsOf } from '../basicSavings'
import { ProductLanding } from '../components/ProductLanding'

export default function BasicSavingsLanding() {
  const { subTitle, benefits } = basicSavingsOf(useSegment().segment)
  return (
    <ProductLanding
      texts="codes.casa.products.basicSavingsAccount.screen1"
      subtitle={subTitle}
      button="nextButton"
      benefits={benefits}
      hasNotice
      next={ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD}
    />
  )
}
