import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { captureEvents } from '@/core/analytics/analyticsActions'
import { getGAEventObj } from '@/core/analytics/eventRecords'
import { AnalyticsProvider } from '@/core/analytics/types'
import { InfoMessageRow, LottieUrlView } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { requestShowFeedback } from '@/core/state/commonState'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { isOzaApp } from '@/core/utils/segments'
import { CardType, JourneyCategory, JourneyType } from '../constants'
import type { Confirmation } from '../routes'

const FEEDBACK_AFTER = 2000

function usePurchaseReport({ policyData: { product, premium }, transactionReference = '' }: Confirmation) {
  const dispatch = useDispatch()
  const report = useEffectEvent(() => {
    // Not cancelled on unmount: customers are also asked for feedback after leaving the page.
    setTimeout(() => dispatch(requestShowFeedback('insuranceOnboardingSuccess')), FEEDBACK_AFTER)
    if (premium === undefined) return
    const item = {
      item_id: product,
      item_name: product,
      item_category: JourneyCategory.INSURANCE,
      item_variant: JourneyCategory.INSURANCE,
      item_brand: isOzaApp() ? JourneyCategory.OZA : JourneyCategory.INSURANCE,
      quantity: 1,
    }
    const purchase = {
      transaction_id: transactionReference,
      affiliation: isOzaApp() ? JourneyType.OZA_APP : JourneyType.INSURANCE_APP,
      currency: 'AED',
      value: premium,
      tax: 0,
      shipping: 0,
      coupon: '',
      items: [item],
    }
    dispatch(captureEvents([getGAEventObj('ecommerce_purchase', purchase, [AnalyticsProvider.GA])]))
  })
  useEffect(() => report(), [])
}

/** The last page of every purchase, renewal and claim. Claims have no premium. */
export function Confirmed({ animation, ...params }: Confirmation & { animation?: string }) {
  const w = useTexts('codes.insuranceOnboarding.confirm')
  usePurchaseReport(params)
  const { policyData, policyNumber, transactionReference, congratulation, description, message } = params
  const payer = params.paymentOptionType === CardType.CARD ? 'card' : 'account'
  return (
    <ReceiptPage
      title={congratulation ?? w('congratulations')}
      text={description ?? w(`description_${payer}`)}
      picture={
        animation ? <LottieUrlView url={pictureUrl(animation)} autoPlay loop style={styles.animation} /> : undefined
      }
      reference={transactionReference}
      referenceLabel={params.transactionReferenceText ?? w('transaction_ref')}
      summary={{
        amount: policyData.premium,
        currency: 'AED',
        rows: [{ label: w(payer === 'card' ? 'policy_number_ref' : 'policy_number'), value: policyNumber }],
      }}
      onDone={backToDashboard}
    >
      <InfoMessageRow infoMessage={`${message ?? w(`note_${payer}`)} ${w('home.note')}`} />
    </ReceiptPage>
  )
}

const styles = StyleSheet.create({ animation: { width: 160, height: 120 } })
