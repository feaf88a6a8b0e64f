import { useTranslation } from 'react-i18next'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import '@/core/journey/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import { useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getApiErrorType } from '@/core/utils/errorTexts'
import { RATE_DOES_NOT_HOLD } from '@/features/transfers/shared/vocabulary'
import { summaryOf } from '../orderSummary'
import { isSell, textsOf } from '../investmentHelpers'
import type { InvestmentOrder } from '../types'

/** Handlers for a refused order, which can be sent again at the current rate, and for a lost one. */
export function useEnds() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const onError = (error: ApiFailure, { tell }: { tell: () => void }) => {
    if (isLimitError(error.errorCode)) return tell()
    const reason =
      error.errorCode === RATE_DOES_NOT_HOLD
        ? t('journey.price.changed')
        : getApiErrorType(t, error).functional || t('codes.apiCodes.moneytransfer.technical.default')
    showMessage(navigation, {
      variant: 'error',
      heading: t('products.investmentDetails.notMade'),
      subHeading: [t('products.investmentDetails.nothingMoved'), reason].join('\n'),
      btnText: t('common.back'),
    })
  }
  return { onError, lost: { btnText: t('products.investmentDetails.backToAccount'), navTo: undefined } }
}

/** The error text if the balance doesn't cover the order. It can also appear after the bank has refused the order. */
function shortfallOf(
  t: Translate,
  { type, amount, convertedAmount, investmentAccount, selectedAccount }: InvestmentOrder,
) {
  const { availableBalance, currency } = selectedAccount
  const [held, needed, unit] = isSell(type)
    ? [investmentAccount.available, amount, investmentAccount.currency]
    : [availableBalance, convertedAmount, currency]
  const balance = getCurrencyFormattedString(held, unit)
  return Number(held) < Number(needed) ? t('products.investmentDetails.notCovered', { balance }) : undefined
}

export function Review({
  order,
  onConfirm,
  waiting,
}: {
  order: InvestmentOrder
  onConfirm: () => void
  waiting: boolean
}) {
  const { t } = useTranslation()
  const { id, type, amount, investmentAccount } = order
  const text = useTexts(textsOf({ id, type }))
  const label = `${text('reviewCta')} ${getCurrencyFormattedString(amount, investmentAccount.currency)}`
  return (
    <ReviewPage
      title={text('header')}
      heading={t('products.investmentDetails.globalStock.depositCash.inConclusion')}
      progress={0.75}
      summary={summaryOf(t, order)}
      problem={shortfallOf(t, order)}
      action={{ label, onPress: onConfirm, loading: waiting }}
    />
  )
}

/** `total` is the last part of the text key for the amount on the bank account. */
export function Success({
  order,
  reference,
  total,
}: {
  order: InvestmentOrder
  reference?: string
  total: 'goldWorth' | 'accountSuccessMessage'
}) {
  const { t } = useTranslation()
  return (
    <ReceiptPage
      title={t('products.investmentDetails.gold.transactionSuccessful')}
      reference={reference}
      referenceLabel={t('products.investmentDetails.gold.referenceNumber')}
      summary={summaryOf(t, order, t(`${textsOf(order)}.${total}` as TextKey))}
      doneLabel={t('products.investmentDetails.globalStock.depositCash.done')}
      onDone={() => finishJourney()}
    />
  )
}
