import { useTranslation } from 'react-i18next'
import { rules, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import {
  ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_MORE_CONSENT,
  type ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AgreementConsent } from '../../content/components/AgreementConsent'
import { CardFeesAndChargesList } from '../../content/sections'
import { progressOf } from '../application'
import { useEmploymentRows } from '../useEmploymentRows'

export default function CardOnboardingReview({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_REVIEW_PAGE>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { cardData, eidName, creditLimit } = route.params
  const employment = useEmploymentRows(route.params, () =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS, route.params),
  )
  const form = useForm({ agreed: false }, { agreed: rules.required(text('review.mustAgree')) }, { keeps: false })
  return (
    <ReviewPage
      progress={progressOf(route.params, 2.5)}
      summary={{
        amount: creditLimit,
        currency: 'AED',
        caption: text('review.limit'),
        rows: [
          { label: text('review.card'), value: cardData.title },
          { label: text('review.name'), value: eidName },
          ...employment,
        ],
      }}
      footer={<AgreementConsent {...form.choice('agreed')} />}
      action={{
        label: t('common.continue'),
        onPress: form.submit(() => navigation.navigate(ROUTE_CARD_ONBOARDING_MORE_CONSENT, route.params)),
      }}
    >
      <CardFeesAndChargesList isCompact card={cardData} />
    </ReviewPage>
  )
}
