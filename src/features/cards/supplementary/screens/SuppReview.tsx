import { rules, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR,
  ROUTE_CARD_SUPP_ONBOARDING_REVIEW,
  ROUTE_CARD_SUPP_ONBOARDING_SUCCESS,
  ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showUntraceable } from '@/core/state/showFailure'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { AgreementConsent } from '../../content/components/AgreementConsent'
import { formatMobile } from '@/core/utils/masks'
import { suppApplication } from '../state'

export default function SuppReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_REVIEW>) {
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const { details, ...application } = route.params
  const form = useForm({ agreed: false }, { agreed: rules.required(text('review.mustAgree')) }, { keeps: false })
  const { sendWithCode } = useOrderWithCode(suppApplication, {
    onSuccess: ({ approved }) =>
      finishJourney(approved ? ROUTE_CARD_SUPP_ONBOARDING_SUCCESS : ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU, application),
    onError: () => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR),
    onLost: showUntraceable,
  })
  const primary = describeSource(application.productItem)
  const rows = [
    { label: text('details.nameOnCard'), value: details.nameOnCard, onEdit: () => navigation.goBack() },
    {
      label: text('details.relationship'),
      value: text(`details.relationships.${details.relationship}`, { defaultValue: details.relationship }),
    },
    { label: text('details.mobile'), value: formatMobile(details.mobile) },
    { label: text('review.primary'), value: primary.name, note: primary.identifier },
  ]
  const apply = () =>
    sendWithCode(
      { appRefId: application.ocrData.appRefId },
      { header: { progress: 1, headerText: text('productPage.pageTitle') } },
    )
  return (
    <ReviewPage
      progress={6 / 7}
      summary={{ amount: details.creditLimit, currency: 'AED', caption: text('details.limit'), rows }}
      footer={<AgreementConsent {...form.choice('agreed')} />}
      action={{ onPress: form.submit(apply) }}
    />
  )
}
