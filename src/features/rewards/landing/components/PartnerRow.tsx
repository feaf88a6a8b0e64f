import {
  ROUTE_NOT_ENOUGH_REWARDS_PAGE,
  ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { rewardsTemplates } from '../../shared/content'
import { Logo, RewardsFeatureTile } from '../../shared/tiles'
import type { Partner } from '../../shared/types'

export const isVoucher = ({ template }: Partner) => template === rewardsTemplates.voucher

type Props = { partner: Partner; orvanPoints?: number; describe: (units: string) => string }

/** A partner, and what the customer's points are worth there. Opens its journey if they reach the minimum. */
export function PartnerRow({ partner, orvanPoints, describe }: Props) {
  const navigation = useNavigation()
  const { minimumRequired } = partner
  const rate = Number(partner.exchangeRate)
  const units = rate > 0 && orvanPoints !== undefined ? Math.floor(orvanPoints / rate) : 0

  const open = () => {
    if (orvanPoints !== undefined && Number(minimumRequired) > orvanPoints)
      navigation.navigate(ROUTE_NOT_ENOUGH_REWARDS_PAGE, {
        title: partner.chooseJourneyPageTitle,
        orvanPoints,
        minimumRequired,
        ...(isVoucher(partner)
          ? { minimumNotAvailableError: partner.orvvMinOrvanaRequiredMessage, giftCard: partner }
          : { minimumNotAvailableError: partner.minimumNotAvailableError }),
      })
    else if (isVoucher(partner)) navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT, { voucherData: partner })
    else navigation.navigate(ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY, { merchantData: partner })
  }

  return (
    <RewardsFeatureTile
      image={<Logo uri={partner.image} />}
      title={partner.title}
      desc={units > 0 ? describe(formatNumber(units)) : undefined}
      promotion={partner.orvPromotionalDashboardText}
      onSelect={open}
    />
  )
}
