import type { ComponentProps } from 'react'
import { useUserSegment } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import {
  ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY,
  ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE,
  ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT,
  ROUTE_CARD_ONBOARDING_TNC,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { isIslamic } from '@/core/utils/segments'
import '../texts'

/** What an applicant agrees to, with links to the documents. */
export function AgreementConsent(
  field: Pick<ComponentProps<typeof ConsentLine>, 'ref' | 'value' | 'onChange' | 'error'>,
) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.review')
  const navigation = useNavigation()
  const hasProfit = isIslamic(useUserSegment().userSegments)
  return (
    <ConsentLine
      {...field}
      text={text(hasProfit ? 'consentIslamic' : 'consent')}
      links={{
        terms: () =>
          navigation.navigate(ROUTE_CARD_ONBOARDING_TNC, {
            tncKey: hasProfit ? 'cards-onboarding-islamic' : 'cards-onboarding',
          }),
        data: () => navigation.navigate(ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY),
        standing: () => navigation.navigate(ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT),
        promise: () => navigation.navigate(ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE),
      }}
    />
  )
}
