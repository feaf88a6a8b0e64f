import { useDispatch } from 'react-redux'
import { SwapIcon, VaultIcon, WalletIcon } from '@/core/components/icons/drawings'
import { currentLanguage } from '@/core/i18n/texts'
import {
  ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT,
  ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useSegment } from '../../shared/segment'
import { callKfsWithAccountCode } from '../../shared/state'
import { RenderTAndC } from '../../shared/termsLinks'
import { OpeningLanding } from '../components/ProductLanding'
import { productCodeOf } from '../productCodes'
import { createGoldCrestInvestAccount } from '../state'

export default function GoldCrestInvestAccountScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT>) {
  const dispatch = useDispatch()
  const productCode = productCodeOf('GOLD_CREST', useSegment().segment)
  useOnMount(() => {
    if (route.params.callKfs) dispatch(callKfsWithAccountCode({ productCode, language: currentLanguage() }))
  })
  return (
    <OpeningLanding
      texts="codes.casa.products.goldCrestInvestAccount.screen1"
      benefits={[
        [SwapIcon, 'benefit1'],
        [VaultIcon, 'benefit2'],
        [WalletIcon, 'benefit3'],
      ]}
      keyFacts="KEY_FACTS_GOLD_CREST_URL"
      terms={RenderTAndC}
      order={createGoldCrestInvestAccount}
      success={ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS}
      currency="XAU"
    />
  )
}
