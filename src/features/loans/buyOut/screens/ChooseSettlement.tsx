import { RadioField } from '@/core/components'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_LOANS_BUYOUT_SETTLEMENT, ROUTE_LOANS_LOAN_CALCULATOR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import type { Capacity } from '../../offer/state'
import type { Offer } from '../../offer/types'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { calculateBasicBuyOut, calculatePremiumBuyOut, selectAllDebts, selectPrimaryDebt } from '../buyOut'
import { SettlementBreakup } from '../components/SettlementBreakup'
import { useSettlement } from '../useSettlement'

export default function ChooseSettlement({ navigation, offer }: ScreenProps & { offer: Offer }) {
  const lt = useLoanTranslation()
  const { debts = [] } = offer.liabilitiesInformation ?? {}
  const [way, setWay] = useKept<'basic' | 'premium' | 'custom'>(CUSTOMER, 'way', 'basic')
  const { settle, waiting } = useSettlement(offer, () => navigation.navigate(ROUTE_LOANS_LOAN_CALCULATOR))
  const chosen = way === 'premium' ? selectAllDebts(debts) : selectPrimaryDebt(debts)
  const option = (value: typeof way, settled?: Capacity) => ({
    value,
    label: lt(`buyOut.chooseSettlement.${value}`),
    text: settled && aed(settled.debtBeingSettled),
  })
  const next = () => (way === 'custom' ? navigation.navigate(ROUTE_LOANS_BUYOUT_SETTLEMENT) : settle(chosen))
  return (
    <ContainerWithCustomHeader
      title={lt('buyOut.screenTitle')}
      progress={0.8}
      heading={lt('buyOut.chooseSettlement.title')}
      intro={lt('buyOut.chooseSettlement.description')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <RadioField
        options={[
          option('basic', calculateBasicBuyOut(debts)),
          option('premium', calculatePremiumBuyOut(debts)),
          option('custom'),
        ]}
        value={way}
        onChange={setWay}
      />
      {way !== 'custom' && <SettlementBreakup offer={offer} debts={chosen} />}
    </ContainerWithCustomHeader>
  )
}
