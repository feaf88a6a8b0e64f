import { useTranslation } from 'react-i18next'
import { ROUTE_NOT_ENOUGH_REWARDS_PAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { fillMarks } from '../../shared/points'
import { RewardsGiftCard } from '../../shared/RewardsGiftCard'
import { ShortfallPage } from '../components/ShortfallPage'

export default function NotEnoughPoints({ route }: ScreenProps<typeof ROUTE_NOT_ENOUGH_REWARDS_PAGE>) {
  const { t } = useTranslation()
  const { minimumNotAvailableError = '', giftCard, ...page } = route.params
  const words = 'productRewards.rewardPage.notEnoughPoints'
  const missing = Number(page.minimumRequired) - page.orvanPoints
  return (
    <ShortfallPage
      {...page}
      words={words}
      picture="GiftBox.svg"
      card={
        giftCard && (
          <RewardsGiftCard
            voucher={giftCard}
            title={t('productRewards.rewardPage.orvanaHeader.availableOrvan')}
            figure={formatNumber(page.orvanPoints)}
          />
        )
      }
      lines={[
        `${t(`${words}.youAreLabel1`)} <h>${formatNumber(missing)} ${t(`${words}.youAreLabel2`, { count: missing })}</h> ${t(`${words}.youAreLabel3`)}`,
        fillMarks(minimumNotAvailableError, { orvanaPoints: formatNumber(page.minimumRequired) }),
      ]}
    />
  )
}
