import { useTranslation } from 'react-i18next'
import { Page, rules, SelectField, TextField, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import {
  type ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS,
  ROUTE_CARD_SUPP_ONBOARDING_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { isValidMobileNo } from '@/core/utils/validators'
import { postSubmitSuppDetails } from '../state'

const relationships = ['SPOUSE', 'CHILD', 'PARENT', 'SIBLING', 'OTHER'] as const
/** The number of letters that fit on a card. */
const NAME_LENGTH = 19

function nameForCard(fullName = '') {
  const names = fullName.toUpperCase().split(' ')
  return (fullName.length > NAME_LENGTH ? `${names[0]} ${names.at(-1)}` : names.join(' ')).slice(0, NAME_LENGTH)
}

export default function SuppApplicantDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.suppOnboarding')
  const { productItem, ocrData } = route.params
  const limits = { currency: 'AED', max: productItem.totalCreditLimit }
  const form = useForm(
    { nameOnCard: nameForCard(ocrData.fullName), relationship: '', mobile: '', limit: '' },
    {
      nameOnCard: [rules.required(), rules.matches(/^[A-Za-z .'-]+$/, text('details.latinName'))],
      relationship: rules.required(),
      mobile: (number) => !isValidMobileNo(number) && text('details.mobileError'),
      limit: validAmount(limits),
    },
    { keeps: ocrData.emiratesIdNumber },
  )
  const { send, waiting } = useLazyRead(postSubmitSuppDetails, {
    onSuccess: (_, details) => navigation.navigate(ROUTE_CARD_SUPP_ONBOARDING_REVIEW, { ...route.params, details }),
  })
  const submit = form.submit(({ nameOnCard, relationship, mobile, limit }) =>
    send({
      appRefId: ocrData.appRefId,
      cardNumber: productItem.encryptedCardNumber,
      nameOnCard: nameOnCard.trim().toUpperCase(),
      relationship,
      mobile: `+971${mobile}`,
      creditLimit: Number(limit),
    }),
  )
  return (
    <Page
      title={text('productPage.pageTitle')}
      progress={5 / 7}
      heading={text('details.heading')}
      action={{ label: t('common.continue'), onPress: submit, loading: waiting }}
    >
      <TextField
        label={text('details.nameOnCard')}
        maxLength={NAME_LENGTH}
        autoCapitalize="characters"
        {...form.text('nameOnCard')}
      />
      <SelectField
        label={text('details.relationship')}
        options={relationships.map((value) => ({ value, label: text(`details.relationships.${value}`) }))}
        {...form.choice('relationship')}
      />
      <TextField
        label={text('details.mobile')}
        prefix="+971"
        keyboardType="phone-pad"
        maxLength={9}
        {...form.text('mobile')}
      />
      <AmountField label={text('details.limit')} {...limits} {...form.text('limit')} />
    </Page>
  )
}
