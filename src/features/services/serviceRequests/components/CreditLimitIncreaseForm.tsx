import { useTranslation } from 'react-i18next'
import { PageFooter, rules, useForm } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { IbanField } from '@/core/journey/numberFields'
import { validIban } from '@/core/journey/numberRules'
import { ReviewList } from '@/core/journey/ReviewList'
import { describeSource } from '@/core/journey/sources'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { LimitRequest, ServiceCard, ServiceEvaluation } from '../state'

const getServicesTranslation = textsIn('global.contactForm.services')

type Props = {
  details: ServiceEvaluation['details']
  /** The card that the customer has chosen, for a response that doesn't repeat it. */
  chosen?: ServiceCard
  onSubmit: (body: Pick<LimitRequest, 'productId' | 'creditLimitIncrease' | 'iban'>) => void
  waiting: boolean
}

function CardRows({ card }: { card: ServiceCard }) {
  const { name, identifier } = describeSource(card)
  return (
    <ReviewList
      rows={[
        { label: getServicesTranslation('creditLimitIncrease.card'), value: name, note: identifier },
        card.creditLimit !== undefined && {
          label: getServicesTranslation('creditLimitIncrease.current'),
          value: getCurrencyFormattedString(card.creditLimit, 'AED'),
        },
      ]}
    />
  )
}

export function CreditLimitIncreaseForm({ details = {}, chosen, onSubmit, waiting }: Props) {
  const { t } = useTranslation()
  const { card = chosen, minLimit, maxLimit } = details
  const limits = { currency: 'AED', decimals: 0, min: minLimit, max: maxLimit }
  const form = useForm(
    { creditLimitIncrease: '', iban: '' },
    {
      creditLimitIncrease: validAmount(limits),
      iban: [rules.required(getServicesTranslation('creditLimitIncrease.ibanEmptyError')), validIban('AE')],
    },
    { keeps: card?.id },
  )
  const submit = form.submit(({ creditLimitIncrease, iban }) =>
    onSubmit({ productId: card?.id, creditLimitIncrease: Number(creditLimitIncrease), iban }),
  )
  return (
    <>
      {card && <CardRows card={card} />}
      <AmountField
        label={getServicesTranslation('creditLimitIncrease.wanted')}
        {...limits}
        {...form.text('creditLimitIncrease')}
      />
      <IbanField country="AE" tip={getServicesTranslation('creditLimitIncrease.ibanTip')} {...form.text('iban')} />
      <PageFooter
        action={{ label: t('global.contactForm.requestService.submitRequest'), onPress: submit, loading: waiting }}
      />
    </>
  )
}
