import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Icon, ListRow } from '@/core/components'
import { CloseIcon, GiftIcon } from '@/core/components/icons/drawings'
import { ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { Panel } from '../../components/Panel'
import { clearSelectedPromoCode } from '../../state'
import type { Promotion } from '../../types'
import { promotionTexts } from '../summary'
import type { Transfer } from '../transfer'

type Props = { transfer: Transfer; isPending: boolean }

const gift = (
  <Icon themeVariant="category.lightGreen.900">
    <GiftIcon />
  </Icon>
)

/** Opens the promotions, or shows the applied one. */
export function PromotionEligibilityRow({ transfer, isPending }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { selectedPromoCode, promotion, isNow } = transfer
  const { promoCodesList } = transfer.quotes
  if (selectedPromoCode)
    return <SelectedPromoCodeCard offer={selectedPromoCode} holds={Boolean(promotion) || isPending} />
  if (!isNow || !promoCodesList?.length) return null
  return (
    <Panel look="green">
      <ListRow
        left={gift}
        title={t('sendMoney.eligibileForPromotion')}
        value={t('sendMoney.view')}
        onPress={() => navigation.navigate(ROUTE_SEND_MONEY_PROMO_CODE_LISTING_SCREEN, { promoCodesList })}
      />
    </Panel>
  )
}

function SelectedPromoCodeCard({ offer, holds }: { offer: Promotion; holds: boolean }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { title, text } = promotionTexts(offer)
  return (
    <Panel look={holds ? 'green' : 'tinted'}>
      <ListRow
        left={gift}
        title={title}
        text={holds ? text : t('sendMoney.promotionLapsed')}
        value={
          <Icon
            touchable
            themeVariant="neutral.CopyGray"
            aria-label={t('sendMoney.removePromotion')}
            onPress={() => dispatch(clearSelectedPromoCode())}
          >
            <CloseIcon />
          </Icon>
        }
      />
    </Panel>
  )
}
