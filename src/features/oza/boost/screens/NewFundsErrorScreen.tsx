import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BOOST_GROUP_HISTORY,
  ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS,
  ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { getFormattedDate, inDays } from '@/core/utils/dates'
import { depositOf, getNewFundsErrorDetails } from '../deposits'
import { useBoostConfig } from '../useBoostConfig'

/** Money counts as new if it arrives within this many days before the group's last day. */
const NEW_FUNDS_DAYS = 60

export default function NewFundsErrorScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR>) {
  const { t } = useTranslation()
  const { errorCode, reviewParams, newFunds, minAmount, groupEndDate } = route.params
  const { accountNo, groupCode, slabName } = reviewParams
  const { title, message, primaryCta, secondaryCta, primaryCtaRoute, whatNewFund } = getNewFundsErrorDetails(errorCode)
  const { getInterestRate } = useBoostConfig(slabName)
  const order = depositOf(reviewParams, newFunds, getInterestRate)
  const newFundDate = getFormattedDate(inDays(-NEW_FUNDS_DAYS, groupEndDate))

  const goOn = () =>
    primaryCtaRoute === ROUTE_BOOST_MAKE_DEPOSIT_REVIEW
      ? navigation.replace(ROUTE_BOOST_MAKE_DEPOSIT_REVIEW, order)
      : navigation.navigate(ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS, { accountNo, groupCode })

  return (
    <ResultPage
      header={<PageHeader title={t('codes.oza.boost.makeDeposit.landing.header')} />}
      picture={<SegmentPicture path="oza/AE/mobile/oza-boost/makeDeposit/only-new-fund.svg" height={140} />}
      title={t(title)}
      text={t(message, {
        accountNo,
        amount: aed(newFunds),
        additionalAmount: aed(sumAmounts([minAmount, -newFunds])),
        interestRate: aed(order.interestAmount),
      })}
      action={{ label: t(primaryCta), onPress: goOn }}
      secondary={
        !!secondaryCta && {
          label: t(secondaryCta),
          onPress: () => finishJourney(ROUTE_BOOST_GROUP_HISTORY, { groupCode }),
        }
      }
    >
      <InfoMessageRow infoMessage={t(whatNewFund, { newFundDate })} />
    </ResultPage>
  )
}
