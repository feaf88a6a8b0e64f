import { useTranslation } from 'react-i18next'
import { rules, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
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
import { ozaBoostMakeDepositSubmit } from '../state'
import { summaryOf } from '../summary'

export default function OzaBoostMakeDepositReview({ route }: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_REVIEW>) {
  const { t } = useTranslation()
  const order = route.params
  const { groupCode, accountNo, depositAmount: amount, financialTxnNumber: finTxnNo } = order
  const consent = useForm(
    { agreed: false },
    { agreed: rules.required(t('codes.oza.boost.makeDeposit.review.agreeFirst')) },
  )
  const { send, waiting } = useOrder(ozaBoostMakeDepositSubmit, {
    // Another member may have paid in meanwhile, and raised the rate.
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
      footer={<ConsentLine {...consent.choice('agreed')} links={{ terms: { tncType: 'savingsGroups' } }} />}
      action={{
        label: t('codes.oza.boost.makeDeposit.review.confirm'),
        onPress: consent.submit(() => send({ groupCode, accountNo, amount, finTxnNo })),
        loading: waiting,
      }}
    />
  )
}
