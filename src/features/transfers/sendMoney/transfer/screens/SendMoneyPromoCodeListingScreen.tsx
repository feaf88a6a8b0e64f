import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Icon, ListPage, ListRow, Sheet } from '@/core/components'
import { GiftIcon } from '@/core/components/icons/drawings'
import type { ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { setSelectedPromoCode } from '../../state'
import type { Promotion } from '../../types'
import { promotionTexts } from '../summary'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN>

export default function SendMoneyPromoCodeListingScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [open, setOpen] = useState<Promotion>()
  const apply = (offer: Promotion) => {
    dispatch(setSelectedPromoCode(offer))
    setOpen(undefined)
    navigation.goBack()
  }
  return (
    <>
      <ListPage
        title={t('sendMoney.promotionalOffers')}
        state={{ response: route.params.promoCodesList }}
        row={(offer) => (
          <ListRow
            {...promotionTexts(offer)}
            left={
              <Icon chip themeVariant={offer.enabled ? 'category.lightGreen.700' : 'category.gray.400'}>
                <GiftIcon />
              </Icon>
            }
            onPress={offer.enabled ? () => setOpen(offer) : undefined}
          />
        )}
      />
      {open && (
        <Sheet
          {...promotionTexts(open)}
          icon={<GiftIcon />}
          action={{ label: t('sendMoney.apply'), onPress: () => apply(open) }}
          onDismiss={() => setOpen(undefined)}
        />
      )}
    </>
  )
}
