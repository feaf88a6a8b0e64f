import { useState } from 'react'
import { rules, useForm } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { costRows, type Summary } from '@/core/journey/summary'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_IPO_SUBSCRIPTION_CONFIRMATION,
  ROUTE_IPO_SUBSCRIPTION_DECLARATION,
  ROUTE_IPO_SUBSCRIPTION_VIEW_PDF,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { isLimitError } from '@/core/network/errors'
import { useOrder } from '@/core/state/useOrder'
import { useToday } from '@/core/state/useToday'
import { aed } from '@/core/utils/amounts'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { CURRENCY, CURRENT_IPO, CURRENT_IPO_TEXT_VIEW, SUBMISSION_ERROR_CODE, tncUrl } from '../ipoConstants'
import { ipoSubmit, validateData } from '../state'
import { leverageFee, subscriptionOf } from '../subscription'
import type { IpoSelection, Subscription } from '../types'
import { trancheName, useIpoStep } from '../useIpoStep'

function summaryOf(
  w: TextsOf<'codes.wealthOnboarding.ipoSubscription'>,
  selection: IpoSelection,
  fee: number,
): Summary {
  const { contributionAmount = 0, leverageAmount = 0 } = subscriptionOf(selection) ?? {}
  const { account, tranche, nin, investorName, broker } = selection
  const costs = [
    { label: w('investmentAmount.contribution'), amount: contributionAmount },
    { label: w(leverageAmount ? 'investmentAmount.fee' : 'review.fee'), amount: fee },
  ]
  return {
    caption: w('investmentAmount.total'),
    amount: contributionAmount + leverageAmount,
    currency: CURRENCY,
    from: account && describeSource(account),
    to: { name: w('offer.title', { issuer: CURRENT_IPO_TEXT_VIEW }), identifier: tranche && trancheName(w, tranche) },
    rows: [
      ...(leverageAmount || fee ? costRows(CURRENCY, costs, w('review.debit')) : []),
      leverageAmount > 0 && { label: w('investmentAmount.leverage'), value: aed(leverageAmount) },
      { label: w('ninEntry.label'), value: nin, note: investorName },
      { label: w('ninEntry.broker'), value: broker?.brokerName, note: broker?.brokerAccountNumber },
    ],
  }
}

export default function IpoReviewScreen({ navigation }: ScreenProps) {
  const { t, w, page, ipo, details, selection, giveUp } = useIpoStep('review')
  const form = useForm({ agreed: false }, { agreed: rules.required() }, { keeps: false })
  const data = subscriptionOf(selection)
  const [known] = useState(ipo.validateData.response)
  const payload = { issuer: CURRENT_IPO, data: data as Subscription }
  const price = usePrice(validateData, payload, (checked) => checked.fee, {
    skip: !data,
    known,
    changed: w('review.feeChanged'),
    chargesCurrentPrice: true,
  })
  const fee = price.response?.fee ?? leverageFee(data?.leverageAmount ?? 0, details?.leverage)
  const summary = summaryOf(w, selection, fee)
  const closingDate = ipo.ipoProspectus.response?.closingDate
  const isClosed = daysUntil(closingDate, useToday()) < 0

  const { send, waiting } = useOrder(ipoSubmit, {
    onSuccess: ({ referenceNumber }) =>
      finishJourney(ROUTE_IPO_SUBSCRIPTION_CONFIRMATION, { reference: referenceNumber, summary }),
    onError: ({ errorCode }, { tell }) => {
      if (isLimitError(errorCode)) return tell()
      const code = Object.values(SUBMISSION_ERROR_CODE).find((known) => known === errorCode)
      const message = code
        ? { heading: w(`submissionError.${code}.header`), subHeading: w(`submissionError.${code}.desc`) }
        : {
            heading: w('investmentAmount.errorMessage.genericHeader'),
            subHeading: w('investmentAmount.errorMessage.genericSubheader'),
          }
      // After these refusals the payment has been taken, so the subscription must not be sent again.
      if (code && code !== SUBMISSION_ERROR_CODE.FUND_TRANSFER_REQUEST_FAILED) return giveUp(message)
      showMessage(navigation, { ...message, variant: 'error', btnText: t('common.back') })
    },
  })

  const links = {
    terms: () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_VIEW_PDF, { filePath: tncUrl, pageTitle: w('offer.tnc') }),
    declaration: () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_DECLARATION),
  }
  return (
    <ReviewPage
      {...page}
      summary={summary}
      problem={isClosed && w('offer.closed', { date: getFormattedDate(closingDate) })}
      price={price}
      submit={form.submit}
      footer={<ConsentLine {...form.choice('agreed')} text={w('review.consent')} links={links} />}
      action={{
        label: w('cta.submit'),
        onPress: () => data && send({ issuer: CURRENT_IPO, data }),
        loading: waiting,
      }}
    />
  )
}
