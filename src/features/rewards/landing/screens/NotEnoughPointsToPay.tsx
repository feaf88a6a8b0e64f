import { useTranslation } from 'react-i18next'
import { ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { fillMarks } from '../../shared/points'
import { ShortfallPage } from '../components/ShortfallPage'

export default function NotEnoughPointsToPay({
  route: { params },
}: ScreenProps<typeof ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE>) {
  const { t } = useTranslation()
  const words = 'productRewards.payToCard.notEnoughPoints'
  const missing = Number(params.minimumRequired) - params.orvanPoints
  const marks = {
    pendingPoints: formatNumber(missing),
    orvanaPoints: formatNumber(params.minimumRequired),
  }
  return (
    <ShortfallPage
      {...params}
      words={words}
      title={t(`${words}.title`)}
      picture="NotEnoughRewards.svg"
      lines={[t(`${words}.lessPointsOrvanaDesc1`, { count: missing }), t(`${words}.lessPointsOrvanaDesc2`)].map(
        (line) => fillMarks(line, marks),
      )}
    />
  )
}
