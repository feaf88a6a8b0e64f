import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import type { ROUTE_VEVO_PAYMENT_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { sendRequest } from '@/core/state/defineRequest'
import { customToFixed } from '@/core/utils/amounts'
import { backToWallet } from '../../shared/backToWallet'
import { saveVevoPaymentTransactionDetails } from '../../shared/channel'

/** Opens on top of the review, so that the customer's input is kept. */
export default function VevoPaymentErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_VEVO_PAYMENT_ERROR>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { heading, subHeading, btnText, requestParams, transactionAmount, error } = route.params.info
  useOnMount(() => {
    const amount = customToFixed(transactionAmount)
    const record = { ...requestParams, amount, status: 'failure', error } as const
    void sendRequest(dispatch, saveVevoPaymentTransactionDetails, record, { isBackground: true })
  })
  return (
    <ResultPage
      variant="error"
      title={heading}
      text={t(`vevo.sdkErrors.reasons.${error}`, { defaultValue: subHeading })}
      secondary={{ label: btnText, onPress: backToWallet }}
      action={{ label: t('vevo.sdkErrors.backToPayment'), onPress: () => navigation.goBack() }}
    />
  )
}
