import { useTranslation } from 'react-i18next'
import { sourceId, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import type { PaymentSource } from '@/core/state/paymentSource'
import { useRead } from '@/core/state/useRead'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { isGeneralLimit, refusalText } from '../../billTexts'
import { PayFromReview } from '../../components/PayFromReview'
import { paymentOf } from '../../paymentRules'
import { billPayment, selectSource } from '../../state'
import { paidOf } from '../paid'
import { NothingChosen, usePaymentInfo } from '../paymentInfo'

export default function BillPaymentSourceSelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { info, payment } = usePaymentInfo()
  // The app has only the hashed customer number.
  const primaryCif = useSession().sessionInfo.hashedCif
  const state = useRead(selectSource, { primaryCif, minAmountToBeAvailable: '200', suggestAccountOrCard: true })
  const { accounts = [], cards = [], suggestedAccount, suggestedCard } = state.response?.source ?? {}
  const sources = [...accounts, ...cards]
  const suggested = [suggestedAccount, suggestedCard].find((one) => one && sourceId(one))
  const [value, onChange] = useSource(sources, { suggested, whyNot: unlessActive })

  const { send, sendWithCode, waiting } = useOrderWithCode(billPayment, {
    onSuccess: (outcome) =>
      payment && finishJourney(ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS, { paid: paidOf(info, payment, outcome) }),
    onError: (error, { tell }) =>
      isGeneralLimit(t, error)
        ? tell()
        : navigation.navigate(ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS, { error: true, reason: refusalText(t, error) }),
  })
  if (!payment) return <NothingChosen />

  const pay = (source: PaymentSource) =>
    (info.isAdhoc ? sendWithCode : send)({ ...paymentOf(payment, source), voucherType: info.voucherType })
  return (
    <PayFromReview
      title={t('beneficiary.global.selectSource')}
      payment={payment}
      picker={{ state, sources, value, onChange, whyNot: unlessActive }}
      waiting={waiting}
      onPay={pay}
    />
  )
}
