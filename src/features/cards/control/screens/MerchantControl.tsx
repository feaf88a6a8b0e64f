import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_MERCHANT_CONTROL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Switches, useBlocks } from '../components/Switches'
import { saveMCC } from '../state'

export default function MerchantControl({ route }: ScreenProps<typeof ROUTE_CARD_MERCHANT_CONTROL>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const { blockedCategories } = route.params
  const { action, ...choice } = useBlocks(saveMCC, route.params, blockedCategories)
  return (
    <Page title={text('blockMerchantTitleLabel')} intro={text('merchantsIntro')} action={action}>
      <Switches items={blockedCategories} {...choice} />
    </Page>
  )
}
