import { useTexts } from '@/core/i18n/useTexts'
import { Reference } from '@/core/journey/ReceiptPage'
import { ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { FootballAfterTopUp } from '@/features/campaigns/football/components/FootballAfterTopUp'
import { ChildResult } from '../../components/ChildResult'
import { PIM_CHILD_GOAL_TOP_UP_SUCCESS_URL } from '../../pictures'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

export default function PimChildGoalTopUpSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_GOAL_TOP_UP_SUCCESS>) {
  const text = useTexts('codes.oza.pim.child.goalAccountTopUp.success')
  const { transactionRefNo, mwReferenceNo, paidAmount } = route.params
  const { primaryAccountNo } = usePimChildAccountDetails()
  return (
    <FootballAfterTopUp
      transRefNo={transactionRefNo}
      mwReferenceNo={mwReferenceNo}
      fromAccountNo={primaryAccountNo}
      amount={paidAmount}
    >
      <ChildResult
        animationUrl={PIM_CHILD_GOAL_TOP_UP_SUCCESS_URL}
        title={text('heading', { amount: aed(paidAmount) })}
        text={text('subHeading')}
        homeLabel={text('primaryButton')}
      >
        {!!transactionRefNo && <Reference label={text('transRefNo')} reference={transactionRefNo} />}
      </ChildResult>
    </FootballAfterTopUp>
  )
}
