import { useTranslation } from 'react-i18next'
import { rules, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BOOST_GROUP_HISTORY,
  ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
  ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { depositOf } from '../deposits'
import { rateText } from '../rates'
import { boostgroupHistory, ozaBoostMakeDepositSubmit } from '../state'
import { summaryOf } from '../summary'
import type { Group } from '../types'
import { useBoostConfig } from '../useBoostConfig'

export default function OzaBoostMakeDepositReview({ route }: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_REVIEW>) {
  const { t } = useTranslation()
  const entered = route.params
  const { groupCode, accountNo, depositAmount: amount, financialTxnNumber: finTxnNo } = entered
  const { getInterestRate } = useBoostConfig(entered.slabName)
  const orderFor = ({ totalAmount }: Pick<Group, 'totalAmount'>) =>
    depositOf({ ...entered, currentGroupAmount: totalAmount }, amount, getInterestRate)
  // The rate depends on the group's total.
  const rateIn = (group: Group) => group.totalAmount !== undefined && orderFor(group).interestRate
  const known: Group = { groupCode, groupName: entered.groupName, totalAmount: entered.currentGroupAmount }
  const group = usePrice(boostgroupHistory, groupCode, rateIn, {
    known,
    changed: t('codes.oza.boost.makeDeposit.review.rateChanged'),
    chargesCurrentPrice: true,
  })
  const order = orderFor(group.response ?? known)
  const consent = useForm(
    { agreed: false },
    { agreed: rules.required(t('codes.oza.boost.makeDeposit.review.agreeFirst')) },
    { keeps: false },
  )
  const { send, waiting } = useOrder(ozaBoostMakeDepositSubmit, {
    // Another member's deposit may have raised the rate since.
    onSuccess: ({ reference, interestRate = Number(order.interestRate) }) =>
      finishJourney(ROUTE_BOOST_MAKE_DEPOSIT_SUCCESS, {
        reference,
        order: depositOf(order, amount, () => rateText(interestRate)),
      }),
    errorSection: 'groupDeposit',
    lost: {
      navTo: ROUTE_BOOST_GROUP_HISTORY,
      navData: { groupCode },
      btnText: t('codes.oza.boost.makeDeposit.addFunds.secondaryCta'),
    },
  })
  return (
    <ReviewPage
      summary={summaryOf(t, order)}
      price={group}
      submit={consent.submit}
      footer={<ConsentLine {...consent.choice('agreed')} links={{ terms: { tncType: 'savingsGroups' } }} />}
      action={{
        label: t('codes.oza.boost.makeDeposit.review.confirm'),
        onPress: () => send({ groupCode, accountNo, amount, finTxnNo }),
        loading: waiting,
      }}
    />
  )
}
