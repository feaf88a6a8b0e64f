import { ListPage, ListRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_MULTI_INSURANCE_MARKETPLACE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { InsuranceProducts } from '../../shared/constants'
import { useInsuranceProducts } from '../useInsuranceProducts'

const { CRITICAL, TERM, MOTOR, HOME, PET } = InsuranceProducts
const pickerOrder = [CRITICAL, TERM, MOTOR, HOME, PET]

export default function MultiInsuranceScreen({ route }: ScreenProps<typeof ROUTE_MULTI_INSURANCE_MARKETPLACE>) {
  const w = useTexts('codes.insuranceOnboarding.marketPlace')
  const { state, eligibleProducts, setCampaign, campaignInfoSheet } = useInsuranceProducts()
  const { digiTerm } = route.params
  return (
    <>
      <ListPage
        title={w(digiTerm ? 'digiTitle' : 'multiInsurance')}
        heading={w('selectToStart')}
        state={state}
        items={(digiTerm ? pickerOrder.slice(0, 2) : pickerOrder).flatMap((type) =>
          eligibleProducts.filter(({ productType }) => productType === type),
        )}
        row={(product) => <ListRow icon={product.icon} title={w(product.title)} onPress={() => setCampaign(product)} />}
      />
      {campaignInfoSheet}
    </>
  )
}
